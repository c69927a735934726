/*
 * Level eyes over a mouth that rises to the right, inside a ring.
 */
import { line, ring } from '../draw';

export const FaceDissatisfiedIcon = () => ring(16, 16, 13) + line('M12 14H14M18 14H20M12 20L21 18');
