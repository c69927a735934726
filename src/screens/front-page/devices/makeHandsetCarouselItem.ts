import { getSimName } from '@/core/format/names';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { MAX_STRING_LENGTH_CAROUSEL_CARD, truncateIfNeeded } from '@/core/format/text';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, OptionalItem, StackItem, StackSlot } from '@/framework/content/types';
import { makeEsimStatusInfo } from '@/screens/subscriptions/model/sim-cards/esimStatus';
import type { FrontpageMobileDevice } from '../types';

export interface HandsetActions {
  onPressHandsetCard(imei: string, msisdn?: string): void;
  onPressActivateQRCode(iccId?: string, msisdn?: string): void;
  onPressUnblockSimCard(msisdn?: string): void;
  onPressOpenDuvoLink(imei: string, name: string | undefined, isCorporate: boolean): void;
}

function getButton(device: FrontpageMobileDevice, actions: HandsetActions) {
  const { buttonAction, imei, msisdn, iccId, name, isCorporate } = device;
  switch (buttonAction) {
    case 'open-sim':
      return { title: getString('sim_open_title'), press: () => actions.onPressUnblockSimCard(msisdn) };
    case 'open-duvo':
      return {
        title: getString('services_duvo_mobile_title'),
        press: () => actions.onPressOpenDuvoLink(imei, name, isCorporate),
      };
    case 'open-qr':
      return {
        title: getString('sim_activate_open_qr_title'),
        press: () => actions.onPressActivateQRCode(iccId, msisdn),
      };
    default:
      return undefined;
  }
}

const makeTag = (key: string, label: string, status: 'warning' | 'critical'): ContentItem => ({
  type: 'statusTag',
  key: `${key}_status_tag`,
  props: { size: 'S', label, showIcon: true, status },
});

function makeSimTag({ buttonAction, esimInfoStatus }: FrontpageMobileDevice, key: string): OptionalItem {
  if (buttonAction === 'open-sim') return makeTag(key, getString('sim_blocked_status_title'), 'critical');
  const info = makeEsimStatusInfo(esimInfoStatus);
  return info && makeTag(key, info.title, info.status);
}

/** A device with its number, SIM card and insurances, and a button for what it needs, such as unblocking. */
export function makeHandsetCarouselItem(device: FrontpageMobileDevice, actions: HandsetActions): StackItem {
  const { imei, msisdn, simNetworkType, insurances = [] } = device;
  // A SIM card may be listed with several devices, and a device with several SIM cards.
  const key = [device.key, device.iccId].join('_');
  const name = device.name ?? (device.isPetDevice ? getString('device_name_pet_tracking') : '');
  const tagline = [
    msisdn && formatMsisdn(msisdn),
    getSimName(device.simType),
    ...insurances.map((insurance) => insurance.name),
  ];
  const onPress = () => actions.onPressHandsetCard(imei, msisdn);
  const button = getButton(device, actions);
  const facts: StackSlot = {
    blocks: [
      {
        type: 'hardwareVertical',
        key: `${key}_vertical_card`,
        props: {
          title: truncateIfNeeded(name, MAX_STRING_LENGTH_CAROUSEL_CARD),
          tagline: tagline.filter((line) => line !== undefined),
          uri: device.image ?? '',
        },
      },
      simNetworkType === '2G' &&
        makeTag(
          `${key}2G`,
          getString('network_type_sim__format', { networkType: simNetworkType }),
          'warning',
        ),
      makeSimTag(device, key),
    ],
  };
  if (!button) return makeScreenStack([facts], key, { onPress, fillContainer: true });
  // Screen readers announce the device and the button separately. The card's free space still opens the device.
  const buttonSlot: StackSlot = {
    accessibilityRole: 'none',
    blocks: [
      {
        type: 'filledButtonBlock',
        key: `${key}_action_button`,
        props: { secondaryTitle: button.title, secondaryOnPress: button.press },
      },
    ],
  };
  return makeScreenStack(
    [{ ...facts, onPress, hideSeparatorLine: true, slotSeparatorSize: 'None' }, buttonSlot],
    key,
    {
      onPress,
      fillContainer: true,
    },
  );
}

export const makeHandsetLoadingCarouselItem = (): StackItem =>
  makeCard({ key: 'handset_loading_vertical_card', fillContainer: true }, [
    {
      type: 'hardwareVertical',
      key: 'handset_loading_vertical_card',
      props: { title: getString('generic_loading'), tagline: ['', '', ''], uri: '' },
    },
  ]);
