import type { UseQueryResult } from '@tanstack/react-query';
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
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { isAwaited } from '@/screens/shared/reading/queryState';

type AgreementType = 'duvo' | 'downpayment';
type OnSelect = (imei: string, agreementType: AgreementType) => void;

function makeDeviceCard(
  hardware: DeviceAgreement['hardware'] | undefined,
  agreementType: AgreementType,
  onSelect: OnSelect,
): OptionalItem {
  if (!hardware) return undefined;
  const { imei, manufacturer, model, imageUrl } = hardware;
  const props = { title: manufacturer, tagline: model, hardwareUri: imageUrl, isInteractive: true };
  return makeCard({ key: `device_${imei}`, onPress: () => onSelect(imei, agreementType) }, [
    { type: 'hardware', key: `device_image_${imei}`, props },
  ]);
}

export function makeAgreementListContent(
  duvo: UseQueryResult<DuvoAgreements>,
  downPayments: UseQueryResult<DownPayments>,
  onSelect: OnSelect,
) {
  const reads = [duvo, downPayments];
  if (reads.some(isAwaited))
    return makeScreenContent([{ key: 'loading', data: makeLoadingSection('loading') }]);

  const missing = reads.filter(({ data }) => !data);
  const cards = [
    ...(duvo.data?.duvoSubscriptions ?? []).map(({ hardware }) => makeDeviceCard(hardware, 'duvo', onSelect)),
    ...(downPayments.data?.downPayments ?? []).map(({ hardware }) =>
      makeDeviceCard(hardware, 'downpayment', onSelect),
    ),
  ];
  return makeScreenContent([
    {
      key: 'content',
      data: [
        ...(missing.length ? makeMissingContent(missing) : []),
        makeText('duvo_description', getString('DevicesWithDuvoOverviewScreen_description')),
        ...cards,
        ...(cards.length || missing.length ? [] : makeMissingContent(reads)),
      ],
    },
  ]);
}
