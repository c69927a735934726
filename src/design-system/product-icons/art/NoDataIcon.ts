import { centred } from '../draw/block';
import { dataBox } from '../masters/dataBox';

export const NoDataIcon = () => dataBox(centred(116, 76, 116), { size: 116, height: 76, level: 0 });
