import { createContext } from 'react';

/** A number, an empty text for a dot, or nothing. */
export interface TabBadge {
  content?: number | '';
  backgroundColor?: string;
}

/** What the tabs, and the button for the inbox, tell of their screens. */
export interface BadgeContent {
  shopTabBadge: TabBadge;
  securityTabBadge: TabBadge;
  invoiceTabBadge: TabBadge & { overdueCount?: number };
  /** The dot of the security tab stands for breaches that the customer hasn't seen. */
  hasUnreadBreaches: boolean;
  unreadMessageCount: number;
}

/** For the stacks below the tabs. */
export const UnreadMessageCount = createContext(0);
