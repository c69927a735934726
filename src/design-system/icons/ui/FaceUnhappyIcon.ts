/*
 * The frown must open with its own move command, or it would connect to the right eye.
 */
import { line, ring } from '../draw';
import { frown } from '../laterShapes';

export const FaceUnhappyIcon = () => ring(16, 16, 13) + line(`M12 13.5L13.5 13M18.5 13L20 13.5${frown}`);
