import { speedFor } from '../masters/speedometer';

export const Hastigheti7DagerIcon = () => speedFor('7');
