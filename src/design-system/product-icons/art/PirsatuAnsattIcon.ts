import { centred } from '../draw/block';
import { person } from '../masters/person';

export const PirsatuAnsattIcon = () => person(centred(142, 165, 28, 120, 107), 142);
