/*
 * Turns the smaller cog 8 degrees about its own centre, so it stays in place.
 */
import { disc, line, turn } from '../draw';
import { cog } from '../shapes';

export const SettingsComplexIcon = () =>
  line(cog(11, 21, 9)) + disc(11, 21, 2) + turn(line(cog(22.9, 8.9, 7)), 8, 22.9, 8.9) + disc(22.9, 8.9, 1);
