import { palette } from '../draw/palette';
import { tiledSign } from '../masters/tiledSign';

const { gold } = palette;

export const ZereZidePlussIcon = () => tiledSign(124, 127, gold);
