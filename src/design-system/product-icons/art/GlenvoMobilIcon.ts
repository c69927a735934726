import { centred } from '../draw/block';
import { glenvoBadge } from '../masters/glenvo';
import { person } from '../masters/person';

export const GlenvoMobilIcon = () => [person(centred(138, 160, 27, 106, 108), 138), glenvoBadge()];
