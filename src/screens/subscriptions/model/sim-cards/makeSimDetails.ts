import type { PukCodes } from '@/api-client/services/mobile-self-service/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { formatDate } from '@/core/dates';
import { getErrorDescription } from '@/core/errors';
import { getSimName } from '@/core/format/names';
import { getString, type TextKey } from '@/core/texts/getString';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { failureOf } from '@/screens/shared/reading/failureOf';
import { getSimStatus } from './esimStatus';
import type { DeviceSimCard } from './types';

export interface SimDetails {
  /** The number of the device that the card sits in. */
  imei?: string;
  sim?: DeviceSimCard;
  subscription?: Pick<MobileSubscription, 'petTrackerInfo' | 'simcards'>;
  /** Nothing while the codes may not be read. */
  puk?: { data?: PukCodes; error: unknown; refetch: () => unknown };
  onCopy: (name: string, code: string) => void;
}

function makePukRows({ puk, onCopy }: SimDetails): ContentItem[] {
  if (!puk) return [];
  if (!puk.data && puk.error) {
    const { errorCode } = failureOf(puk.error);
    const retry = { label: getString('generic_try_again'), action: () => void puk.refetch() };
    const card = makeFeedbackCard(
      getString('SimCardOverviewScreen:PukError'),
      getErrorDescription(puk.error),
      'critical',
      {
        info: errorCode === undefined ? undefined : getString('generic_error_code__format', { errorCode }),
        key: 'puk_error',
        primaryAction: retry,
      },
    );
    return [{ ...card, separatorSize: 'L' }];
  }
  const codes = puk.data ?? { puk1: '00000000' };
  return (['puk1', 'puk2'] as const).flatMap((field) => {
    const code = codes[field];
    const name = field.toUpperCase();
    if (!code) return [];
    const buttonProps = { label: code, icon: 'CopyIcon', onPress: () => onCopy(name, code) } as const;
    return {
      type: 'listTextLeftButtonRight',
      key: name,
      isLoading: !puk.data,
      props: { description: name, buttonProps },
    };
  });
}

const row = (
  key: string,
  text: TextKey,
  textRight: string | undefined,
  isShown = !!textRight,
): OptionalItem =>
  isShown && {
    type: 'canvasListItem',
    key,
    props: { textLeft: getString(text), textRight: textRight ?? '' },
  };

/** The PUK codes, and what is printed on a card or known of it. */
export function makeSimDetails(details: SimDetails): OptionalItem[] {
  const { sim, subscription } = details;
  const { petName, serialNumberOfTracker } = subscription?.petTrackerInfo ?? {};
  // Rows without a value would only repeat that the card couldn't be read.
  const hasCards = !!sim && !!subscription?.simcards;
  const { iccId, type, isEsim, esimInfo, productionDate, network } = sim ?? {};
  return [
    ...makePukRows(details),
    row('pet_tracker_pet_name', 'device_overview_manage_sims_change_name', petName),
    row('IMEI', 'device_overview_imei', details.imei),
    row('SIMNumber', 'device_overview_sim_number', iccId, !!iccId || hasCards),
    row('SIMType', 'device_overview_sim_type_title', getSimName(type), !!type || hasCards),
    row('pet_tracker_serial_number', 'device_overview_gps_number', serialNumberOfTracker),
    row('ESIMstatus', 'device_overview_esim_status_title', getSimStatus(esimInfo?.status), !!isEsim),
    row(
      'productionDate',
      'device_overview_sim_production_date',
      productionDate && formatDate(productionDate),
    ),
    row('networkType', 'generic_network', network),
  ];
}
