import { block, centred } from '../draw/block';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { browserWindow } from '../masters/browserWindow';
import { textLines } from '../masters/certificate';
import { padlock, yellowLock } from '../masters/padlock';

const { cyan } = palette;

export const RadirOduzIcon = () => {
  const at = centred(188, 120, 12, 118, 116);
  return [
    browserWindow(at, { width: 188, height: 120 }),
    at.front([...rect(18, 54, 152, 30, 4), ...textLines(18, 42, 100, 12, [1, 1, 0.6])], cyan),
    padlock(block(156, 232), { width: 66, tones: yellowLock, mark: 'person' }),
  ];
};
