import { palette } from '../draw/palette';
import { jorvoScreen } from '../masters/jorvoScreen';
import { television, televisionPlace } from '../masters/television';

const { screen } = palette;

export const JorvoIcon = () => {
  const at = televisionPlace();
  return [television(at, { screen }), jorvoScreen(at)];
};
