/** One preference of the customer, kept by the operator for all devices. */
export type CustomerSetting = {
  key: string;
  /** A text as it is, any other value as JSON. */
  value?: string;
  updated?: Date;
};

export type NewSettingValue = { value: string };
