import { speedFor } from '../masters/speedometer';

export const Spelvo7dagerIcon = () => speedFor('7');
