/*
 * Joins the four turned arms into one string, without colours.
 */
import { turn } from '../draw';
import { logoArm } from '../laterShapes';

export const SlackIcon = () => [0, 90, 180, 270].map((bearing) => turn(logoArm(), bearing)).join('');
