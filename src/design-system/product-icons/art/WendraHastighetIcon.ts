import { block } from '../draw/block';
import { gauge } from '../masters/gauge';
import { customer } from '../masters/person';
import { glow } from '../masters/speedometer';

export const WendraHastighetIcon = () => {
  const at = block(146, 112);
  return [glow(at, 150, 72), gauge(at, 1, 72), customer(block(58, 228), 64)];
};
