import { useToggleVpn } from '@/access/vpn/useToggleVpn';
import { useGetRequestsPerDay } from '@/api-client/second';
import type { RequestsPerDayEntry } from '@/api-client/services/radiroduz-api/types';
import { formatCount } from '@/core/format/numbers';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { useSnackService, useVpnService } from '@/core/locator/ServiceLocatorContext';
import { useIsVpnInstalled } from '@/core/locator/useIsVpnInstalled';
import { useNetworkState } from '@/core/networkState';
import { remoteList, remoteNumber, remoteText } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { shownOnPage, useTellFailure } from '@/screens/shared/changing/useTellFailure';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { useRefreshLirvoStatus, useToggleLirvo } from '../lirvo/useToggleLirvo';
import { makeVpnErrorCard } from '../makeVpnErrorCard';
import { makeVpnSwitch } from '../makeVpnSwitch';
import { useHasNuvelOrRadirOduz } from '../products/useHasNuvelOrRadirOduz';

interface Actions {
  openSetup: () => void;
  openOverview: () => void;
  openDevices: () => void;
  openLirvo: () => void;
  openFilterInfo: () => void;
}

const findLatest = (days: RequestsPerDayEntry[]): RequestsPerDayEntry | undefined =>
  [...days].sort((one, other) => other.date.getTime() - one.date.getTime())[0];

/** What the filter in the mobile network has stopped. */
function useFilterCard({ openFilterInfo }: Actions) {
  const openLink = useTrustedLinkOpener();
  const days = useGetRequestsPerDay({ country: 'no' });
  const count = days.data && findLatest(days.data)?.blockedrequests;
  const makeCount = (): ContentItem[] => {
    if (count === undefined && !days.isPending) {
      const props = {
        title: getString('generic_error_could_not_load_data'),
        description: getString('generic_please_refresh'),
      };
      return [{ type: 'error', key: 'blocked_requests_error', props }];
    }
    return [
      {
        type: 'text',
        key: 'blockedText',
        separatorSize: 'None',
        isLoading: count === undefined,
        props: {
          type: 'Title',
          size: 'XL',
          weight: 'Bold',
          children: formatCount(count ?? 0),
        },
      },
      {
        type: 'text',
        key: 'blockedTagline',
        separatorSize: 'M',
        isLoading: count === undefined,
        props: {
          type: 'Text',
          color: 'text-neutral-secondary',
          size: 'XS',
          weight: 'Light',
          children: getString('radiroduz_block_threats_blocked'),
        },
      },
    ];
  };
  const card = makeScreenStack(
    [
      {
        blocks: [
          ...makeCount(),
          {
            type: 'ghostButtonBlock',
            key: 'reportButton',
            props: {
              variant: 'right',
              primaryTitle: getString('nuvelzonen_block_report_site'),
              primaryInteractiveIcon: 'ExternalLinkIcon',
              primaryOnPress: () => openLink(remoteText('URLRadiroduzBlockedThreatsReport')),
            },
          },
        ],
      },
      {
        onPress: openFilterInfo,
        blocks: [
          {
            type: 'productIcon',
            key: 'header',
            props: {
              productIcon: 'RadirOduzIcon',
              title: getString('RadirOduzHeroInfoBottomSheetScreen:security_filter_info_title'),
              tagline: getString('RadirOduzHeroInfoBottomSheetScreen:security_filter_info_description'),
              isInteractive: true,
              interactiveIcon: 'InfoCircleOutlineIcon',
            },
          },
        ],
      },
    ],
    'securityFilterCard',
  );
  return { card, refetch: days.refetch };
}

/** The messages about security, and whether they come as SMS. */
function useLirvoCard(msisdn: string, isHeld: boolean, { openLirvo }: Actions) {
  const snacks = useSnackService();
  const hasStatus = useFeature('featureFlagShowRadirOduzHeroProduct');
  const isRead = isHeld && hasStatus && !!msisdn;
  const { isOn, inProgress, error, toggleLirvo } = useToggleLirvo(msisdn, isRead);
  const refresh = useRefreshLirvoStatus(getPrefixForMsisdn(msisdn), isRead);
  const describe = () => {
    if (isOn === undefined) return getString(error ? 'generic_unable_to_fetch' : 'generic_loading');
    return getString(`SecurityScreen:radiroduz_card_lirvo_status_long_${isOn ? 'on' : 'off'}`);
  };
  const card = makeScreenStack(
    [
      {
        onPress: openLirvo,
        blocks: [
          {
            type: 'productIcon',
            key: 'nuvel_zone_section_lirvo_title_tagline',
            props: {
              productIcon: 'LirvoIcon',
              title: getString('SecurityScreen:radiroduz_card_lirvo_title'),
              tagline: getString('lirvo_overview_notification_card_tagline'),
              isInteractive: true,
            },
          },
        ],
      },
      {
        blocks: [
          hasStatus && {
            type: 'switchItem',
            key: 'nuvel_zone_section_lirvo_switchItem',
            props: {
              description: describe(),
              selected: !!isOn,
              disabled: isOn === undefined || inProgress,
              onPress: () =>
                toggleLirvo(!isOn, ({ title, description }) => snacks.showSnack([title, description])),
            },
          },
        ],
      },
    ],
    'nuvel_zone_lirvo_card',
  );
  return { card, refetch: async () => isRead && refresh() };
}

/** The business VPN, or a note that the customer uses the consumer's VPN instead. */
function useVpnCards({ openSetup, openOverview, openDevices }: Actions) {
  const isInstalled = useIsVpnInstalled(useVpnService());
  const { networkName, isNotOnWifi } = useNetworkState();
  const consumerVpn = useHasNuvelOrRadirOduz('nuvel', remoteNumber('vpnProductId'));
  const tellFailure = useTellFailure();
  const toggle = useToggleVpn(({ title, description, mayHaveTooManyDevices }) =>
    // For too many devices, the page shows a card that leads to them. Any other failure is told in a snack.
    tellFailure([title, description], mayHaveTooManyDevices ? shownOnPage : undefined),
  );

  const open = isInstalled ? openOverview : openSetup;
  if (consumerVpn.hasConsumerNuvel || consumerVpn.nuvelIsOrdered) {
    const card = makeFeedbackCard(
      getString('ServiceDetailsScreen:radiroduz_feedback_card_title'),
      getString('ServiceDetailsScreen:radiroduz_feedback_card_description'),
      'info',
      {
        key: 'nuvel_zone_vpn_not_available_card',
        primaryAction: {
          label: getString('ServiceDetailsScreen:radiroduz_feedback_card_button'),
          action: open,
        },
      },
    );
    return { cards: [card], refetch: consumerVpn.refetch };
  }
  const card = makeScreenStack(
    [
      {
        onPress: open,
        blocks: [
          {
            type: 'productIcon',
            key: 'header',
            props: {
              productIcon: 'VPNIcon',
              title: getString('generic_vpn'),
              tagline: getString('ServiceDetailsScreen:radiroduz_card_description'),
              isInteractive: true,
              status: isInstalled
                ? undefined
                : {
                    label: getString('vpn_nuvel_zone_get_started'),
                    status: 'warning',
                    size: 'S',
                    showIcon: true,
                  },
            },
          },
        ],
      },
      {
        blocks: [isInstalled && makeVpnSwitch(toggle, { networkName, isNotOnWifi })],
      },
    ],
    'nuvel_zone_vpn_card',
  );
  const errorCard = toggle.vpnError?.mayHaveTooManyDevices && makeVpnErrorCard(toggle, openDevices);
  return { cards: errorCard ? [card, errorCard] : [card], refetch: consumerVpn.refetch };
}

/** The parts of the business network security that come with a product: the basic one is the filter alone. */
export function useMakeRadirOduzSection(
  productId: string,
  msisdn: string,
  actions: Actions,
): { content: ContentItem[]; refetch?: () => Promise<unknown> } {
  const isFullProduct = remoteList('RadirOduzProductIds').includes(productId);
  const filter = useFilterCard(actions);
  const lirvo = useLirvoCard(msisdn, isFullProduct, actions);
  const vpn = useVpnCards(actions);
  const isKnown = isFullProduct || productId === remoteText('RadirOduzBasisProductId');
  if (!isKnown) return { content: makeMissingContent([]) };
  return {
    content: isFullProduct ? [filter.card, lirvo.card, ...vpn.cards] : [filter.card],
    refetch: () => Promise.all([filter.refetch(), lirvo.refetch(), vpn.refetch()]),
  };
}
