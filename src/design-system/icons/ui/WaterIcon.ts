/*
 * Strokes the shared drop and shine outlines and joins them into one path.
 */
import { line } from '../draw';
import { waterDrop, waterShine } from '../laterShapes';

export const WaterIcon = () => line(waterDrop) + line(waterShine);
