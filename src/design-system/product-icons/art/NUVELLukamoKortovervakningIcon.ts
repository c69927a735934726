import { centred } from '../draw/block';
import { palette } from '../draw/palette';
import { bankCard } from '../masters/bankCard';
import { lockPlace } from '../masters/guarded';
import { padlock, yellowLock } from '../masters/padlock';

const { blue } = palette;

export const NUVELLukamoKortovervakningIcon = () => [
  bankCard(centred(186, 119, 11, 118, 112), 186, blue),
  padlock(lockPlace(), { tones: yellowLock, mark: 'person' }),
];
