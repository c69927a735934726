import { band } from '../draw/outlines';
import { palette } from '../draw/palette';
import { dataBox } from '../masters/dataBox';
import { boxPlace } from '../masters/letteredBox';

const { white } = palette;

export const FlendoIcon = () => {
  const at = boxPlace();
  return [
    dataBox(at, { size: 116 }),
    at.front([...band([36, 38, 80, 38], 15), ...band([58, 16, 58, 60], 15)], white),
  ];
};
