/** A number, an empty text for a dot, or nothing. */
export interface TabBadge {
  content?: number | '';
  backgroundColor?: string;
}

export interface TabBadges {
  shopTabBadge: TabBadge;
  securityTabBadge: TabBadge;
  invoiceTabBadge: TabBadge & { overdueCount?: number };
  /** The dot of the security tab stands for breaches that the customer hasn't seen. */
  hasUnreadBreaches: boolean;
}

const none: TabBadges = {
  shopTabBadge: {},
  securityTabBadge: {},
  invoiceTabBadge: {},
  hasUnreadBreaches: false,
};

/** What the tabs tell of their screens. */
export const useTabBadges = (): TabBadges => none;
