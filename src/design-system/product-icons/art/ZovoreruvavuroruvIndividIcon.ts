import { centred } from '../draw/block';
import { lockPlace } from '../masters/guarded';
import { padlock } from '../masters/padlock';
import { person } from '../masters/person';

export const ZovoreruvavuroruvIndividIcon = () => [
  person(centred(138, 160, 27, 106, 108), 138),
  padlock(lockPlace()),
];
