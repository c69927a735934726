import type { PendingOrder, PendingSimCard } from '@/api-client/services/mobile-self-service/types';
import type { MobileSelfServiceV1EsimProfileStatus as ESimStatus } from '@/api-client/value-sets';
import { isHiddenUntil } from '@/core/preferences/cardExpiry';
import type { PreferenceSetter } from '@/core/preferences/usePreference';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import type { OptionalItem } from '@/framework/content/types';
import { getSimIconName } from '@/screens/subscriptions/model/sim-cards/simIcons';
import { dismissalKeys, type ExpiryTimes } from '../dismissals';
import { isESim, makePortingSimParams } from '../makePortingSimParams';
import type { PortingSimParams } from '../types';

/** eSIM states that need the user's attention, the most urgent first. */
const attention: ESimStatus[][] = [['ALLOCATED', 'RELEASED'], ['DELETED'], ['DISABLED'], ['ENABLED']];

/** The SIM card of the order that the card is about: the next one after each that was dismissed. */
export function getPrioritizedPortingSim(
  { msisdn, simCards = [] }: Pick<PendingOrder, 'msisdn' | 'simCards'>,
  expiryTimes: ExpiryTimes,
): PendingSimCard | undefined {
  const candidates = [
    ...attention.map((states) =>
      simCards.find((sim) => isESim(sim) && states.some((state) => state === sim.eSimProfile?.status)),
    ),
    simCards.find((sim) => !isESim(sim)),
  ];
  return candidates.find(
    (sim) => sim && !isHiddenUntil(expiryTimes[dismissalKeys.portingWelcome(msisdn, sim.iccId)]),
  );
}

type Texts = Record<'title' | 'description' | 'buttonLabel', TextKey>;
const seeStatus = 'PersonalOverviewScreen:porting_welcome_card_button_label';
const install: Texts = {
  title: 'PersonalOverviewScreen:porting_welcome_card_title_preInstall_eSim',
  description: 'PersonalOverviewScreen:porting_welcome_card_description_preInstall_eSim',
  buttonLabel: 'PersonalOverviewScreen:porting_welcome_card_button_label_pre_install_eSim',
};
const physical: Texts = {
  title: 'PersonalOverviewScreen:porting_welcome_card_title_sim',
  description: 'PersonalOverviewScreen:porting_welcome_card_description_sim',
  buttonLabel: seeStatus,
};
const eSimTexts: Partial<Record<ESimStatus, Texts>> = {
  ALLOCATED: install,
  RELEASED: install,
  DELETED: {
    title: 'PersonalOverviewScreen:porting_welcome_card_title_eSim_deleted',
    description: 'PersonalOverviewScreen:porting_welcome_card_description_eSim_deleted',
    buttonLabel: seeStatus,
  },
  DISABLED: {
    title: 'PersonalOverviewScreen:porting_welcome_card_title_eSim_disabled',
    description: 'PersonalOverviewScreen:porting_welcome_card_description_eSim_disabled',
    buttonLabel: seeStatus,
  },
  ENABLED: {
    title: 'PersonalOverviewScreen:porting_welcome_card_title_eSim_enabled',
    description: 'PersonalOverviewScreen:porting_welcome_card_description_eSim_enabled',
    buttonLabel: seeStatus,
  },
};

function makePortingSimInfo(isESimCard: boolean, status?: ESimStatus) {
  const texts = isESimCard ? status && eSimTexts[status] : physical;
  return (
    texts && {
      title: getString(texts.title),
      description: getString(texts.description),
      buttonLabel: getString(texts.buttonLabel),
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
  const info = sim && makePortingSimInfo(isESim(sim), sim.eSimProfile?.status);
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
