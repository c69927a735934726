import { useGetSettingsForLoggedInUser } from '@/api-client';

/** Whether nobody knows yet what the customer has set or dismissed on another phone. */
export const useAreSettingsPending = (enabled = true): boolean =>
  // The page isn't drawn again for what the settings are.
  useGetSettingsForLoggedInUser(undefined, { query: { enabled, select: () => true } }).isPending;
