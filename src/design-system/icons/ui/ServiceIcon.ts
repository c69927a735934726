/*
 * Appends Z to close the wrench path, which ServiceFastIcon strokes without it.
 */
import { line, turn } from '../draw';
import { wrench } from '../laterShapes';

export const ServiceIcon = () => turn(line(`${wrench}Z`), 45);
