/*
 * Strikes through SoftphoneConnectedIcon, overriding struck's default second argument with 1.95.
 */
import { struck } from '../shapes';
import { SoftphoneConnectedIcon } from './SoftphoneConnectedIcon';

export const SoftphoneDisconnectedIcon = () => struck(SoftphoneConnectedIcon(), 1.95);
