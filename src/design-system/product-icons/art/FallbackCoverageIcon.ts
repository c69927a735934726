/*
 * Draws the shared pin without letters or colours.
 */
import { pin } from '../masters/pin';

export const FallbackCoverageIcon = () => pin();
