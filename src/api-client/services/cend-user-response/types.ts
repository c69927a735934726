import type { UserResponseEvent } from '../../value-sets';

/** Tells the sender of a push message what became of it. */
export type UserResponse = {
  event: UserResponseEvent;
  /** Empty when the message carried no reference. */
  requestReference: string;
  /** An ISO date-time. */
  timestamp: string;
  /** The data that came with the message. */
  generalInfo?: Record<string, string>;
};
