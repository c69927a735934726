import { palette } from '../draw/palette';
import { onlookers, tiledSign } from '../masters/tiledSign';

const { orange } = palette;

export const ZereZideFamiliePlussIcon = () => [onlookers(122, 128, 30), tiledSign(122, 128, orange)];
