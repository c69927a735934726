/** The equipment that an employer provides to one mobile user. */
export type OstrikInfo = {
  phoneNumber: string;
  /** The employer. */
  organizationName?: string;
  onboarding?: { hasOnboarded?: boolean; onboardingUrl?: string };
  policyApproval?: { policyLink?: string };
  deviceGroups?: OstrikDeviceGroup[];
};

/** One kind of equipment, with what the employer pays for it. */
export type OstrikDeviceGroup = {
  groupId?: number;
  /** Groups are shown in ascending order. */
  sorting?: number;
  deviceType: string;
  helpText?: string;
  /** Where the user buys from the group. */
  actionUrl?: string;
  /** The user can't buy from the group now. */
  hasQuarantine?: boolean;
  /** In kroner. */
  spendingLimit?: number;
  remainingBalance?: number;
  devices?: OstrikDevice[];
};

export type OstrikDevice = {
  imei: string;
  name?: string;
  deliveryDate?: Date;
  purchaseDate?: Date;
  /** "ACTIVE" for a device in use. */
  statusEnum?: string;
};
