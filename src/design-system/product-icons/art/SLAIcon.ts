import { block } from '../draw/block';
import { certificate } from '../masters/certificate';
import { headset } from '../masters/headset';

export const SLAIcon = () => [
  certificate(block(118, 208), { width: 112, height: 140, lines: [1, 1, 1, 0.8, 0.6] }),
  headset(block(94, 172), { radius: 44, microphone: true }),
];
