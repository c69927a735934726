import { block, centred, type Marks } from '../draw/block';
import { palette } from '../draw/palette';
import { bankCard } from './bankCard';
import { envelope } from './envelope';
import { household } from './household';
import { padlock } from './padlock';
import { person } from './person';
import { phone } from './phone';
import { shield } from './shield';

type Tones = readonly [string, string];

/** Where the padlock of a security product stands: at the lower right, before the object. */
export const lockPlace = (down = 0) => block(162, 226 + down);

export const guardedPhone = (tones: Tones): Marks => [
  phone(centred(106, 159, 13, 104, 114), { width: 106 }),
  padlock(block(146, 228), { tones }),
];

export const guardedIdentity = (tones: Tones, down = 0): Marks => [
  person(block(138, 128 + down), 74),
  envelope(block(29, 138 + down), 108),
  bankCard(block(49, 210 + down), 138),
  padlock(lockPlace(down), { tones }),
];

export const guardedFamily = (tones: Tones): Marks => [household(), padlock(lockPlace(), { tones })];

export const badgePlace = () => block(178, 232);

/** The shield that marks a protected thing at its lower right. */
export const badgeShield = (face: string = palette.deep): Marks => shield(badgePlace(), 84, face);
