import type {
  DeviceAgreement,
  DownPayments,
  DuvoAgreements,
} from '@/api-client/services/hardware-subscriptions/types';
import { getString } from '@/core/texts/getString';
import { makeCard, makeText } from '@/framework/content/commonItems';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { OptionalItem } from '@/framework/content/types';
import { makeEmptyPageCard } from '@/screens/shared/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import { failureWithoutData, type Reading } from '@/screens/shared/queryState';

type OnSelect = (imei: string, agreementType: 'duvo' | 'downpayment') => void;

function makeDeviceCard(
  hardware: DeviceAgreement['hardware'] | undefined,
  onSelect: OnSelect,
  isDownPayment: boolean,
): OptionalItem {
  if (!hardware) return undefined;
  const { imei, manufacturer, model, imageUrl } = hardware;
  const props = { title: manufacturer, tagline: model, hardwareUri: imageUrl, isInteractive: true };
  return makeCard(
    { key: `device_${imei}`, onPress: () => onSelect(imei, isDownPayment ? 'downpayment' : 'duvo') },
    [{ type: 'hardware', key: `device_image_${imei}`, props }],
  );
}

export function makeAgreementListContent(
  duvo: Reading<DuvoAgreements>,
  downPayments: Reading<DownPayments>,
  onSelect: OnSelect,
) {
  const reads = [duvo, downPayments];
  if (reads.some(({ data, error }) => !data && !error))
    return makeScreenContent([{ key: 'loading', data: makeLoadingSection('loading') }]);

  const failed = reads.filter(failureWithoutData);
  const retry = () => Promise.all(failed.map(({ refetch }) => refetch()));
  const [firstFailed] = failed;
  const cards = [
    ...(duvo.data?.duvoSubscriptions ?? []).map(({ hardware }) => makeDeviceCard(hardware, onSelect, false)),
    ...(downPayments.data?.downPayments ?? []).map(({ hardware }) =>
      makeDeviceCard(hardware, onSelect, true),
    ),
  ];
  return makeScreenContent([
    {
      key: 'content',
      data: [
        firstFailed && makeReadErrorCard(firstFailed.error, retry),
        makeText('duvo_description', getString('DevicesWithDuvoOverviewScreen_description')),
        ...cards,
        !cards.length && !firstFailed && makeEmptyPageCard(),
      ],
    },
  ]);
}
