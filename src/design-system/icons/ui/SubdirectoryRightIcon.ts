/*
 * Mirrors SubdirectoryLeftIcon, so both directions share one set of coordinates.
 */
import { mirror } from '../draw';
import { SubdirectoryLeftIcon } from './SubdirectoryLeftIcon';

export const SubdirectoryRightIcon = () => mirror(SubdirectoryLeftIcon());
