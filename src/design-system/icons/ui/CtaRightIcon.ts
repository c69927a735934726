/*
 * Mirrors the left version, sharing its 2.4 stroke and 6.2 to 25.1 span.
 */
import { line } from '../draw';

export const CtaRightIcon = () => line('M6.2 16H25.1M16.3 7.2L25.1 16L16.3 24.8', 2.4);
