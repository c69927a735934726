/*
 * Pairs each colour with one arm, turned by its index: 0, 90, 180 and 270 degrees.
 */
import { turn } from '../draw';
import { logoArm } from '../laterShapes';

export const SlackDudovuraVevi = () =>
  (['#36C5F0', '#2EB67D', '#ECB22E', '#E01E5A'] as const).map(
    (colour, i) => [turn(logoArm(), 90 * i), colour] as const,
  );
