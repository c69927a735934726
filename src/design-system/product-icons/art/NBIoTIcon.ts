import { disc } from '../draw/outlines';
import { machinePin } from '../masters/machinePin';

export const NBIoTIcon = () => {
  const dots = Array.from({ length: 8 }, (_, i) => {
    const [x, y] = [Math.cos((i * Math.PI) / 4), Math.sin((i * Math.PI) / 4)];
    return [...disc(x * 18, y * 18, 5), ...disc(x * 31, y * 31, 3.4)];
  });
  return machinePin([...disc(0, 0, 9), ...dots.flat()], 'NB-IoT');
};
