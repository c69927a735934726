import { rect } from '../draw/outlines';
import { machinePin } from '../masters/machinePin';

export const LTEMIcon = () => {
  const squares = [-1, 0, 1].flatMap((x) =>
    [-1, 0, 1].flatMap((y) => rect(x * 18 - 7, y * 18 - 7, 14, 14, 3)),
  );
  return machinePin(squares, 'LTE-M');
};
