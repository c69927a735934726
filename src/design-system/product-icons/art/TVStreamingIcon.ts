import { block } from '../draw/block';
import { palette } from '../draw/palette';
import { phone } from '../masters/phone';
import { playButton } from '../masters/playButton';
import { television, televisionPlace } from '../masters/television';

const { blue, mist, navy } = palette;

export const TVStreamingIcon = () => {
  const [at, small] = [televisionPlace(), block(168, 226)];
  return [
    television(at),
    playButton(at, 93, 55, 27, blue, mist),
    phone(small, { width: 48, height: 78, screen: navy, face: '#00abfa' }),
    playButton(small, 24, 37, 13, blue, mist),
  ];
};
