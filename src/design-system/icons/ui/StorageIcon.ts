/*
 * Stacks two tiers from elliptical arcs, each with its own small disc at x=24.
 */
import { disc, line } from '../draw';

export const StorageIcon = () =>
  line(
    'M4 9.5A12 3.5 0 0 1 28 9.5A12 3.5 0 0 1 4 9.5ZM4 9.5V22.5A12 3.5 0 0 0 28 22.5V9.5M4 16A12 3.5 0 0 0 28 16',
  ) +
  disc(24, 15.4, 1) +
  disc(24, 21.9, 1);
