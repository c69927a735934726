import { block } from '../draw/block';
import { palette } from '../draw/palette';
import { wifi } from '../masters/wifi';

const { cyan, deep } = palette;

export const WiFiIcon = () => block(126, 198).frontSolid(wifi(0, 0, 146), [cyan, deep], 15);
