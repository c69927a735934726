import { useGetHandsets, useGetUnbilledUsagePrSimCard } from '@/api-client';
import type { HandsetEntry } from '@/api-client/services/handsets/types';
import type { SimCardUsage } from '@/api-client/services/mobile-usage/types';
import { getCurrentDate } from '@/core/dates';
import { formatMillisecondsToBiggestUnit } from '@/core/format/durations';
import { getNameString, getSimName } from '@/core/format/names';
import { formatMsisdn, getPrefixForMsisdn, isSameNumber } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { joinReads } from '@/screens/shared/reading/queryState';
import { formatBytes } from '../model/dataAmounts';

/** A card without a number of its own has the subscription's number only if it is the main card. */
const getNumber = ({ simCard }: HandsetEntry): string =>
  simCard?.msisdn || (simCard?.type === 'MAIN' && simCard.subscription?.msisdn) || '';

/** The card's number, and its kind where the device's own name stands above. */
function getMsisdnString(device: HandsetEntry): string {
  const kind = device.handset?.imei ? getSimName(device.simCard?.type) : undefined;
  return [formatMsisdn(getNumber(device)), kind].filter(Boolean).join(' ');
}

function getLastUpdateString({ lastUpdated }: Pick<SimCardUsage, 'lastUpdated'>): string {
  if (!lastUpdated) return '';
  const age = Math.max(getCurrentDate().getTime() - lastUpdated.getTime(), 0);
  const { value, unit } = formatMillisecondsToBiggestUnit(age);
  return getString('device_data_list_last_updated_disclaimer', { time: `${value} ${unit}` });
}

function makeDeviceCard(device: HandsetEntry, usages: SimCardUsage[]): ContentItem {
  const { handset, simCard } = device;
  const number = getNumber(device);
  const usage = usages.find(({ msisdnForSim }) => isSameNumber(msisdnForSim, number));
  const volume = (usage?.records ?? [])
    .filter(({ type }) => type === 'DATA')
    .reduce((sum, record) => sum + (record.volume ?? 0), 0);
  const details = number ? formatBytes(volume) : getString('generic_unknown');
  return makeCard(`${simCard?.msisdn}_${handset?.imei}`, [
    {
      type: 'hardware',
      key: 'device',
      props: {
        title: getNameString(device) ?? '',
        tagline: [getMsisdnString(device), getLastUpdateString(usage ?? {})].filter(Boolean).join('\n'),
        isInteractive: false,
        hardwareUri: handset?.image?.url,
      },
    },
    { type: 'details', key: 'usage', props: { alignment: 'productIcon', details } },
  ]);
}

function useModel(msisdn: string) {
  const handsets = useGetHandsets();
  const usage = useGetUnbilledUsagePrSimCard(getPrefixForMsisdn(msisdn));
  const { data, refetch } = joinReads([handsets, usage], (devices, { usagePrSims = [] }) =>
    devices
      .filter(({ simCard }) => isSameNumber(simCard?.subscription?.msisdn, msisdn))
      .map((device) => makeDeviceCard(device, usagePrSims)),
  );
  return { data, answers: [handsets, usage], refetch };
}

/** How much data each device of a subscription has used this month. */
export function DeviceDataUsageListScreen({
  params: { msisdn },
}: Pick<ScreenProps<'DeviceDataUsageListScreen'>, 'params'>) {
  const { data, answers, refetch } = useModel(msisdn);
  const rows = data?.length ? data : makeMissingContent(answers);
  return (
    <Screen layout="default" refreshHandlers={[refetch]} content={makeScreenContent([{ data: rows }])} />
  );
}
