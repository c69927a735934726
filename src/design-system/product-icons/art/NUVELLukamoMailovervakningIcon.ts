import { centred } from '../draw/block';
import { envelope } from '../masters/envelope';
import { lockPlace } from '../masters/guarded';
import { padlock, yellowLock } from '../masters/padlock';

export const NUVELLukamoMailovervakningIcon = () => [
  envelope(centred(180, 119, 12, 118, 112), 180),
  padlock(lockPlace(), { tones: yellowLock, mark: 'person' }),
];
