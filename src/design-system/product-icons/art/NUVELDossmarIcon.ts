import { centred } from '../draw/block';
import { bankCard } from '../masters/bankCard';
import { lockPlace } from '../masters/guarded';
import { padlock } from '../masters/padlock';

export const NUVELDossmarIcon = () => [bankCard(centred(186, 119, 11, 118, 112), 186), padlock(lockPlace())];
