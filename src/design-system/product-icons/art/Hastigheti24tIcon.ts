import { speedFor } from '../masters/speedometer';

export const Hastigheti24tIcon = () => speedFor('24');
