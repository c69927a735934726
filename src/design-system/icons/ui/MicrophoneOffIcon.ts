/*
 * Wraps MicrophoneOnIcon in struck, so changes there show up here too.
 */
import { struck } from '../shapes';
import { MicrophoneOnIcon } from './MicrophoneOnIcon';

export const MicrophoneOffIcon = () => struck(MicrophoneOnIcon());
