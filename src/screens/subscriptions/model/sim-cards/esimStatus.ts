import type { ESimProfileStatus } from '@/api-client/value-sets';
import { getString, type TextKey } from '@/core/texts/getString';
import type { StackItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { appInfo } from '@/platform/appInfo';

interface EsimStatusInfo {
  title: string;
  description?: string;
  status: 'warning' | 'critical';
}

const statusTexts: Partial<Record<ESimProfileStatus, TextKey>> = {
  ALLOCATED: 'device_overview_esim_status_active',
  AVAILABLE: 'device_overview_esim_status_available',
  CONFIRMED: 'device_overview_esim_status_confirmed',
  DOWNLOADED: 'device_overview_esim_status_downloaded',
  ENABLED: 'device_overview_esim_status_enabled',
  INSTALLED: 'device_overview_esim_status_installed',
  LINKED: 'device_overview_esim_status_linked',
  RELEASED: 'device_overview_esim_status_released',
};

export const getSimStatus = (status?: ESimProfileStatus): string =>
  getString((status && statusTexts[status]) ?? 'device_overview_esim_status_unknown');

/** Where the phone's settings turn a SIM on again. */
function getEnablingDescription(): string {
  switch (appInfo.deviceBrand) {
    case 'Samsung':
      return getString('sim_disabled_description_android_samsung');
    case 'Google':
      return getString('sim_disabled_description_android_google');
    default:
      return getString('sim_disabled_description_android');
  }
}

/** What keeps an eSIM from working. A profile that is only allocated counts here, though its status reads "Active". */
export function makeEsimStatusInfo(status?: ESimProfileStatus): EsimStatusInfo | undefined {
  switch (status) {
    case 'ALLOCATED':
    case 'LINKED':
    case 'CONFIRMED':
    case 'RELEASED':
    case 'DOWNLOADED':
    case 'INSTALLED':
    case 'ERROR':
    case 'UNAVAILABLE':
    case 'LOCKED':
      return { title: getString('sim_not_activated'), status: 'warning' };
    case 'DELETED':
      return {
        title: getString('sim_deleted'),
        description: getString('sim_deleted_description'),
        status: 'critical',
      };
    case 'DISABLED':
      return {
        title: getString('sim_disabled'),
        description: getEnablingDescription(),
        status: 'warning',
      };
    default:
      // Also for states that are newer than this app.
      return undefined;
  }
}

/** A card for the states that the user can mend. */
export function makeEsimStatusFeedbackCard(status?: ESimProfileStatus): StackItem | undefined {
  const info = makeEsimStatusInfo(status);
  return info?.description ? makeFeedbackCard(info.title, info.description, info.status) : undefined;
}
