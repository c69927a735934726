import { useState } from 'react';
import { openUrlSharingSystemBrowserContext } from '@/core/browser';
import { captureException } from '@/core/captureException';
import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { useServiceLocator, useSnackService } from '@/core/locator/ServiceLocatorContext';
import { remoteList } from '@/core/remote-config/remoteConfig';
import type { SnackService } from '@/core/snacks/SnackService';
import { getString } from '@/core/texts/getString';
import { mayOpen, schemeOf } from '@/platform/addresses';
import { links } from '@/platform/links';
import { settings } from '@/platform/settings';
import { useCurrentTrackingIdentifier } from './tracking';
import { deepLinkPrefix, domainName, getPermissionToOpenApp, getPermissionToOpenUrl } from './urls';

export interface LinkWhitelist {
  allowedExternalApps: string[];
  allowedExternalDomains: string[];
}

interface LinkOptions {
  /** Leaves web pages to the phone's browser. */
  openExternally?: boolean;
  /** For invoices and payments: analytics learns the host alone. */
  isPrivate?: boolean;
}

export type LinkOpener = (link?: string, options?: LinkOptions) => void;

const isAllowed = (link: string, { allowedExternalApps, allowedExternalDomains }: LinkWhitelist) => {
  const [address = ''] = link.split('?', 1);
  return (
    getPermissionToOpenApp(address, allowedExternalApps) ||
    getPermissionToOpenUrl(address, allowedExternalDomains)
  );
};

/** The address as analytics and crash reports may get it: without its query and long numbers. */
function maskAddress(link: string, isPrivate = false): string {
  if (isPrivate) return (schemeOf(link) === 'mailto' ? undefined : domainName(link)) ?? `${schemeOf(link)}:`;
  return link.replace(/[?#].*$/s, '').replace(/\d{4,}/g, '*SOME_ID*');
}

function addCidToUrl(link: string): string {
  if (!settings.campaignDomains.some((domain) => link.includes(domain)) || link.includes('cid=')) return link;
  const [address = ''] = link.split('#', 1);
  return `${address}${address.includes('?') ? '&' : '?'}cid=qv-app${link.slice(address.length)}`;
}

async function openOutside(link: string): Promise<void> {
  if (await links.canOpen(link)) await links.open(link);
}

interface LinkToOpen extends LinkOptions {
  locator: ServiceLocator;
  snackService: SnackService;
  pageName: string | undefined;
  link: string | undefined;
  linkWhitelist?: LinkWhitelist;
}

/** Opens any link: screens reach it through the hooks below, which know their page and the allow-lists. */
export function linkOpenerInternal({
  locator,
  snackService,
  pageName,
  link: given,
  openExternally,
  linkWhitelist,
  isPrivate,
}: LinkToOpen): void {
  // Editors paste addresses with blanks around them.
  const link = given?.trim();
  const refuse = () => snackService.showSnack(getString('generic_error_missing_url'));
  if (!link) {
    refuse();
    return;
  }
  const address = maskAddress(link, isPrivate);
  if (linkWhitelist && !isAllowed(link, linkWhitelist)) {
    refuse();
    captureException(new Error('resource blocked by app or domain whitelist'), {
      link: address,
      linkWhitelist,
    });
    return;
  }
  if (!mayOpen(link)) {
    refuse();
    captureException(new Error('Missing URL'), { link: address, openExternally });
    return;
  }
  if (link.startsWith(deepLinkPrefix)) {
    links.open(link).catch(captureException);
    return;
  }
  if (pageName) {
    const event = { page_name: pageName, destination_name: 'EXTERNAL_URL', external_url: address };
    locator.getAnalyticsService().trackEvent('external_navigation', event);
  }
  const isWebPage = /^https?$/.test(schemeOf(link) ?? '');
  const opening =
    isWebPage && !openExternally
      ? openUrlSharingSystemBrowserContext(addCidToUrl(link), snackService)
      : openOutside(link);
  opening.catch(captureException);
}

function useOpener(fixedLink?: string, linkWhitelist?: LinkWhitelist): LinkOpener {
  const locator = useServiceLocator();
  const snackService = useSnackService();
  const pageName = useCurrentTrackingIdentifier();
  return (link, options) =>
    linkOpenerInternal({
      locator,
      snackService,
      pageName,
      link: fixedLink ?? link,
      linkWhitelist,
      ...options,
    });
}

/** Opens links that come from outside: only to the apps and domains that the operator allows. */
export function useLinkOpener(link?: string): LinkOpener {
  const [linkWhitelist] = useState(() => ({
    allowedExternalApps: remoteList('allowedExternalApps'),
    allowedExternalDomains: remoteList('allowedExternalDomains'),
  }));
  return useOpener(link, linkWhitelist);
}

/** Opens links of the operator's own services, wherever they lead. */
export const useTrustedLinkOpener = (link?: string): LinkOpener => useOpener(link);
