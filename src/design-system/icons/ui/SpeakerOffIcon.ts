/*
 * Moves the speaker 4 to the right before striking it through.
 */
import { line, move } from '../draw';
import { speaker } from '../laterShapes';
import { struck } from '../shapes';

export const SpeakerOffIcon = () => struck(line(move(speaker, 4, 0)), 1);
