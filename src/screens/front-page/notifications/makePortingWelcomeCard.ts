import type { PendingOrder, PendingSimCard } from '@/api-client/services/mobile-self-service/types';
import type { MobileSelfServiceV1EsimProfileStatus as ESimStatus } from '@/api-client/value-sets';
import type { PreferenceSetter } from '@/core/preferences/usePreference';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import type { OptionalItem } from '@/framework/content/types';
import { getSimIconName } from '@/screens/subscriptions/model/sim-cards/simIcons';
import { dismissalKeys, type ExpiryTimes } from '../dismissals';
import { isESim, makePortingSimParams } from '../makePortingSimParams';
import type { PortingSimParams } from '../types';

interface SimState extends Record<'title' | 'description' | 'buttonLabel', TextKey> {
  matches: (sim: PendingSimCard) => boolean;
}

const isESimWith =
  (...statuses: ESimStatus[]) =>
  (sim: PendingSimCard) =>
    isESim(sim) && statuses.some((status) => status === sim.eSimProfile?.status);

const seeStatus = 'PersonalOverviewScreen:porting_welcome_card_button_label';

/** The states of a SIM card that the welcome tells of, the most urgent first. */
const simStates: SimState[] = [
  {
    matches: isESimWith('ALLOCATED', 'RELEASED'),
    title: 'PersonalOverviewScreen:porting_welcome_card_title_preInstall_eSim',
    description: 'PersonalOverviewScreen:porting_welcome_card_description_preInstall_eSim',
    buttonLabel: 'PersonalOverviewScreen:porting_welcome_card_button_label_pre_install_eSim',
  },
  {
    matches: isESimWith('DELETED'),
    title: 'PersonalOverviewScreen:porting_welcome_card_title_eSim_deleted',
    description: 'PersonalOverviewScreen:porting_welcome_card_description_eSim_deleted',
    buttonLabel: seeStatus,
  },
  {
    matches: isESimWith('DISABLED'),
    title: 'PersonalOverviewScreen:porting_welcome_card_title_eSim_disabled',
    description: 'PersonalOverviewScreen:porting_welcome_card_description_eSim_disabled',
    buttonLabel: seeStatus,
  },
  {
    matches: isESimWith('ENABLED'),
    title: 'PersonalOverviewScreen:porting_welcome_card_title_eSim_enabled',
    description: 'PersonalOverviewScreen:porting_welcome_card_description_eSim_enabled',
    buttonLabel: seeStatus,
  },
  {
    matches: (sim) => !isESim(sim),
    title: 'PersonalOverviewScreen:porting_welcome_card_title_sim',
    description: 'PersonalOverviewScreen:porting_welcome_card_description_sim',
    buttonLabel: seeStatus,
  },
];

/** The SIM card of the order that the card is about: the next one after each that was dismissed. */
export const getPrioritizedPortingSim = (
  { msisdn, simCards = [] }: Pick<PendingOrder, 'msisdn' | 'simCards'>,
  expiryTimes: ExpiryTimes,
): PendingSimCard | undefined =>
  simStates
    .map(({ matches }) => simCards.find(matches))
    .find((sim) => sim && expiryTimes[dismissalKeys.portingWelcome(msisdn, sim.iccId)] !== 0);

function makePortingSimInfo(sim: PendingSimCard) {
  const state = simStates.find(({ matches }) => matches(sim));
  return (
    state && {
      title: getString(state.title),
      description: getString(state.description),
      buttonLabel: getString(state.buttonLabel),
    }
  );
}

interface PortingWelcome {
  pendingOrders: PendingOrder[];
  msisdnInView: string | undefined;
  openPortingStatus: (params: PortingSimParams) => void;
  expiryTimes: ExpiryTimes;
  setExpiryTimes: PreferenceSetter<'cardExpiryTimes'>;
  isLoading: boolean;
}

/** The welcome of a number that is moving here, with the way to its SIM card. */
export function makePortingWelcomeCard({
  pendingOrders,
  msisdnInView,
  openPortingStatus,
  expiryTimes,
  setExpiryTimes,
  isLoading,
}: PortingWelcome): OptionalItem {
  const order = pendingOrders.find(({ msisdn }) => msisdn === msisdnInView);
  const sim = order && getPrioritizedPortingSim(order, expiryTimes);
  const info = sim && makePortingSimInfo(sim);
  if (!info) return undefined;
  const { title, description, buttonLabel } = info;
  const productIcon = getSimIconName(sim.simCardType, { isESim: isESim(sim) });
  const key = dismissalKeys.portingWelcome(order.msisdn, sim.iccId);
  return makeCard(
    {
      key: 'porting_welcome_card',
      isLoading,
      shadow: 'S',
      onDismiss: () => setExpiryTimes((times) => ({ ...times, [key]: 0 })),
    },
    [
      {
        type: 'productIconRightTitleDescription',
        key: 'welcome_card_title_description',
        props: { title, description, productIcon },
      },
      {
        type: 'filledButtonBlock',
        key: 'onboarding_promo_button',
        props: {
          secondaryTitle: buttonLabel,
          secondaryOnPress: () => openPortingStatus(makePortingSimParams(order, sim)),
        },
      },
    ],
  );
}
