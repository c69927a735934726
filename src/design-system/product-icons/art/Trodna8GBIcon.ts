import { letteredBox } from '../masters/letteredBox';

export const Trodna8GBIcon = () => letteredBox('8', 'GB');
