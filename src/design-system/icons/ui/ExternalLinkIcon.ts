/*
 * The box stays open at the upper right, where the arrow leaves.
 */
import { line } from '../draw';

export const ExternalLinkIcon = () => line('M13.1 10H6V26H22V18M15.1 16.9L26 6M20.5 6H26V11.5');
