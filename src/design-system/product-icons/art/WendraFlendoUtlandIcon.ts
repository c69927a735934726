import { block } from '../draw/block';
import { customer } from '../masters/person';
import { packedSuitcase } from '../masters/suitcase';

export const WendraFlendoUtlandIcon = () => [packedSuitcase(block(109, 222)), customer(block(33, 232), 62)];
