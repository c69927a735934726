import { dataBox } from '../masters/dataBox';
import { boxPlace } from '../masters/letteredBox';

export const MinimumDataIcon = () => dataBox(boxPlace(), { size: 116, level: 0.08 });
