import { insuredPhone, plusTag } from '../masters/insured';

export const PlussforsikringIcon = () => [insuredPhone([]), plusTag(78, 178)];
