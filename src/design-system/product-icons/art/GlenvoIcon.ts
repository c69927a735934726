import { glenvoShield } from '../masters/glenvo';

export const GlenvoIcon = () => glenvoShield();
