import { centred } from '../draw/block';
import { palette } from '../draw/palette';
import { appGrid } from '../masters/appGrid';
import { phone } from '../masters/phone';

const { blue, deep, mist, rose } = palette;

export const MobilePhoneIcon = () => {
  const at = centred(104, 156, 12);
  const rows = [
    [deep, blue, rose],
    [blue, deep, deep],
    [rose, deep, blue],
  ];
  return [phone(at, { screen: mist }), appGrid(at, 18, 118, 25, rows)];
};
