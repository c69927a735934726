import type { ContactsSyncStatus } from '@/api-client/services/contacts/types';
import type { CloudStorageInfo } from '@/api-client/services/ysmer/types';
import { formatDate } from '@/core/dates';
import { toFixedLocalized } from '@/core/format/numbers';
import { getString, type TextKey } from '@/core/texts/getString';
import type { ProductIconName } from '@/design-system/product-icons';
import type { PropsOf } from '@/framework/content/types';
import { settings } from '@/platform/settings';
import { useOtherApp } from '@/screens/shared/useOtherApp';

interface StatusLine {
  state: PropsOf<'statusTag'>['status'];
  details: string;
}

export interface AppCardValues {
  contentProps: { title: string; tagline: string; productIcon: ProductIconName };
  actionProps: PropsOf<'callToAction'>;
  /** The app is installed. */
  active: boolean;
  bottomDescription?: StatusLine;
}

/** The operator's own apps among the security services, under the names that remote configuration gives them. */
export type PartnerApps = Partial<Record<string, AppCardValues>>;

interface PartnerApp {
  link: string;
  storePage: string;
  title: TextKey;
  tagline: TextKey;
  productIcon: ProductIconName;
}

const apps = {
  ysmer: {
    link: 'drofta-app://',
    storePage: settings.storageAppStore,
    title: 'application_name_ysmer',
    tagline: 'ysmer_details_features_header_title',
    productIcon: 'YsmerIcon',
  },
  kaltor: {
    link: 'veltrum-nebbra://',
    storePage: settings.callerAppStore,
    title: 'application_name_nebbra',
    tagline: 'contacts_details_subtitle',
    productIcon: 'KaltorIcon',
  },
} satisfies Record<string, PartnerApp>;

function useGetAppCardValues(app: keyof typeof apps): AppCardValues {
  const { link, storePage, title, tagline, productIcon } = apps[app];
  const { isInstalled, open: onPress } = useOtherApp(link, storePage);
  return {
    contentProps: { title: getString(title), tagline: getString(tagline), productIcon },
    actionProps: isInstalled
      ? { onPress, label: getString('other_apps_open_app'), icon: 'ExternalLinkIcon' }
      : { onPress, label: getString('generic_download_imperative'), icon: 'DownloadTrayIcon' },
    active: isInstalled,
  };
}

function useLastSyncronizedDescription(date: Date | undefined): string | undefined {
  return date && getString('other_apps_synced_date__format', { date: formatDate(date) });
}

const notInstalled = (): StatusLine => ({ state: 'attention', details: getString('generic_not_installed') });

/** The most important message about the customer's cloud storage. */
export function useYsmerStatus(
  isInstalled: boolean,
  userInfo: CloudStorageInfo = {},
  queryStatus: 'pending' | 'error' | 'success',
): StatusLine | undefined {
  const { userHealth, userHealthText, outOfQuota, usedSpaceGb, quotaGb } = userInfo;
  const synced = useLastSyncronizedDescription(userInfo.lastConnectionTime);
  if (!isInstalled) return notInstalled();
  if (queryStatus === 'error') return { state: 'critical', details: getString('generic_unable_to_fetch') };
  if (userHealth === 'WARNING' && userHealthText) return { state: 'warning', details: userHealthText };
  if (outOfQuota) {
    const isKnown = usedSpaceGb !== undefined && quotaGb !== undefined;
    return {
      state: 'warning',
      details: isKnown
        ? getString('other_apps_ysmer_ok_state_usage_quota_subtitle', {
            number1: toFixedLocalized(usedSpaceGb, 2),
            number2: toFixedLocalized(quotaGb, 2),
          })
        : '',
    };
  }
  if (userHealth === 'GOOD' && synced) return { state: 'success', details: synced };
  return userInfo.userHasUnlimitedQuota
    ? { state: 'success', details: getString('other_apps_ysmer_ok_state_unlimited_quota_subtitle') }
    : undefined;
}

export function useYsmerValues(
  userInfo: CloudStorageInfo | undefined,
  queryStatus: 'pending' | 'error' | 'success',
): AppCardValues {
  const values = useGetAppCardValues('ysmer');
  return { ...values, bottomDescription: useYsmerStatus(values.active, userInfo, queryStatus) };
}

const stateOfHealth = new Map<string | undefined, StatusLine['state']>([
  ['GOOD', 'success'],
  ['WARNING', 'warning'],
  ['ERROR', 'critical'],
]);

export function useKaltorValues(syncStatus: ContactsSyncStatus | undefined): AppCardValues {
  const values = useGetAppCardValues('kaltor');
  const details = useLastSyncronizedDescription(syncStatus?.lastSync);
  const synced = details && {
    state: stateOfHealth.get(syncStatus?.userHealth) ?? ('info' as const),
    details,
  };
  return { ...values, bottomDescription: values.active ? synced || undefined : notInstalled() };
}
