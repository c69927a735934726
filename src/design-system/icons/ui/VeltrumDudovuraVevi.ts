/*
 * Pairs the imported icon's path with its colour, as a list of one layer.
 */
import { VeltrumIcon } from './VeltrumIcon';

export const VeltrumDudovuraVevi = () => [[VeltrumIcon(), '#00C8FF']] as const;
