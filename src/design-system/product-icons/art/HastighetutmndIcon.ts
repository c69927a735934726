import { speedForMonth } from '../masters/speedometer';

export const HastighetutmndIcon = () => speedForMonth();
