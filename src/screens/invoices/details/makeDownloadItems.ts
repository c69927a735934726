import { getString } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { DownloadState } from './usePdfDownload';

const icons: Record<DownloadState, UIIconName> = {
  idle: 'DownloadTrayIcon',
  pending: 'DownloadProgressCircleIcon',
  success: 'DownloadCompleteTrayIcon',
  error: 'WarningCircleFilledIcon',
};

interface Download {
  state: DownloadState;
  start: () => void;
}

export const makeDownloadItem = (text: string, { state, start }: Download): ContentItem => ({
  type: 'linkGroupItem',
  key: 'download_invoice',
  props: { text, icon: icons[state], disabled: state !== 'idle', onPress: start },
});

/** Tells that a download has failed, and tries again. */
export const makeDownloadErrorCard = ({ state, start }: Download, description: string): OptionalItem =>
  state === 'error' &&
  makeFeedbackCard(getString('generic_error_message'), description, 'critical', {
    key: 'download_error',
    primaryAction: { label: getString('generic_try_again'), action: start },
  });
