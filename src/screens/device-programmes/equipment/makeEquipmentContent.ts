import type { UseQueryResult } from '@tanstack/react-query';
import type {
  OstrikDevice,
  OstrikDeviceGroup,
  OstrikInfo,
} from '@/api-client/services/ostrik-subscription/types';
import { getAge, getCurrentDate, isKnown } from '@/core/dates';
import { convertAgeToString } from '@/core/format/durations';
import { formatKroner } from '@/core/format/numbers';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import { makeCard, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { ContentItem, OptionalItem, ScreenSection } from '@/framework/content/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';

type OpenLink = (address: string) => void;

const icons: Partial<Record<number, UIIconName>> = {
  0: 'PhoneMobileIcon',
  1: 'DevicesIcon',
  2: 'LaptopIcon',
  3: 'DevicesIcon',
  4: 'CustomerServiceIcon',
  5: 'MonitorIcon',
};

const getIcon = ({ groupId = 1 }: OstrikDeviceGroup) => icons[groupId];

/** Has non-breaking spaces: if a line ended within "1 210,- kr", the amount would look like 210. */
const formatAmount = (amount = 0) => formatKroner(amount).replaceAll(' ', '\u00a0');

function makeGroupCard(group: OstrikDeviceGroup, openLink: OpenLink): ContentItem {
  const { groupId, deviceType = '', helpText, actionUrl, hasQuarantine } = group;
  const key = `group_${groupId}`;
  const details = getString('ostrik_device_details_total_remaining_covered', {
    amount_1: formatAmount(group.spendingLimit),
    amount_2: formatAmount(group.remainingBalance),
  });
  return makeCard(key, [
    {
      type: 'circleIcon',
      key: `${key}_title`,
      props: { title: deviceType, tagline: helpText, icon: getIcon(group), isInteractive: false },
    },
    { type: 'details', key: `${key}_details`, props: { details, alignment: 'circleIcon' } },
    hasQuarantine === false &&
      actionUrl && {
        type: 'callToAction',
        key: `${key}_action`,
        props: {
          label: `${getString('generic_buy')} ${deviceType}`,
          icon: 'ExternalLinkIcon',
          onPress: () => openLink(actionUrl),
        },
      },
  ]);
}

function makeDeviceCard({ imei, name, ...device }: OstrikDevice, group: OstrikDeviceGroup): OptionalItem {
  if (!name) return undefined;
  const key = `device_${imei}_${name}`;
  const start = device.deliveryDate ?? device.purchaseDate;
  const isDelivered = start && isKnown(start) && start <= getCurrentDate();
  const tagline = isDelivered
    ? `${getString('ostrik_active_for')} ${convertAgeToString(getAge(start))}`
    : undefined;
  const props = { title: name, tagline, icon: getIcon(group), isInteractive: false };
  return makeCard(key, [{ type: 'circleIcon', key: `${key}_title`, props }]);
}

const makeShortcut = (
  key: string,
  text: TextKey,
  link: string | undefined,
  openLink: OpenLink,
): OptionalItem =>
  link && {
    type: 'linkGroupItem',
    key,
    props: { text: getString(text), icon: 'ExternalLinkIcon', onPress: () => openLink(link) },
  };

function makeOverview(
  { deviceGroups = [], policyApproval }: OstrikInfo,
  openLink: OpenLink,
): ScreenSection[] {
  const groups = [...deviceGroups].sort((one, other) => (one.sorting ?? 0) - (other.sorting ?? 0));
  const devices = groups.flatMap((group) =>
    (group.devices ?? [])
      .filter((device) => device?.statusEnum === 'ACTIVE')
      .map((device) => makeDeviceCard(device, group)),
  );
  return [
    { key: 'details', data: [makeText('detail_info', getString('ostrik_details_info'))] },
    {
      key: 'buy_equipment',
      title: getString('ostrik_buy_equipment_section_header'),
      data: groups.map((group) => makeGroupCard(group, openLink)),
    },
    { key: 'your_equipment', title: getString('ostrik_total_equipment_section_header'), data: devices },
    {
      key: 'shortcuts',
      title: getString('generic_shortcuts'),
      data: [
        makeShortcut('shortcut_policy', 'ostrik_policy', policyApproval?.policyLink, openLink),
        makeShortcut('shortcut_ostrik', 'ostrik_overview_online_store', remoteText('URLostrik'), openLink),
      ],
    },
  ];
}

/** For an employee who hasn't used the programme yet. */
const makeInvitation = ({ organizationName: name }: OstrikInfo): ScreenSection[] => [
  {
    key: 'onboarding',
    data: [
      {
        type: 'standaloneProductIcon',
        key: 'onboarding_image',
        props: { icon: 'OstrikShopIcon', size: 'XL', align: 'center' },
      },
    ],
  },
  {
    key: 'onboarding_info',
    title: name
      ? getString('ostrik_overview_info_header__format', { name })
      : getString('ostrik_overview_info_header'),
    data: [makeText('onboarding_info_body', getString('ostrik_overview_info_body'))],
  },
];

export function makeEquipmentContent(info: UseQueryResult<OstrikInfo>, openLink: OpenLink) {
  const { data } = info;
  if (data)
    return makeScreenContent(
      data.onboarding?.hasOnboarded ? makeOverview(data, openLink) : makeInvitation(data),
    );
  return makeScreenContent([{ data: makeMissingContent(info) }]);
}
