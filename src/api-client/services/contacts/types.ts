export type ContactsLookupStatus = { hasAccount?: boolean };

export type ContactsSyncStatus = {
  lastSync?: Date;
  /** "GOOD", "WARNING", "ERROR", "INACTIVE" or "MISSING"; the service may add others. */
  userHealth?: string;
};
