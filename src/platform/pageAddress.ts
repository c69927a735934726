import type { LinkingOptions, ParamListBase } from '@react-navigation/native';

/** How the address of the browser's page follows what the app shows. */
export type PageAddress = Partial<
  Pick<LinkingOptions<ParamListBase>, 'getPathFromState' | 'getStateFromPath'>
>;

/** A phone shows no address: links alone decide where the app opens. */
export const pageAddress = (
  _firstRoutes: Record<string, string>,
  _isLinked: (name: string, tab: string) => boolean,
  _mayStoreParams: (name: string) => boolean,
): PageAddress => ({});

export const forgetPageAddresses = (): void => {};

export const leavePages = (): void => {};
