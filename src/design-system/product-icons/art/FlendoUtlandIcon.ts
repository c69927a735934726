import { block } from '../draw/block';
import { packedSuitcase } from '../masters/suitcase';

export const FlendoUtlandIcon = () => packedSuitcase(block(106, 226));
