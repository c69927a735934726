import { speedFor } from '../masters/speedometer';

export const Spelvo24timerIcon = () => speedFor('24');
