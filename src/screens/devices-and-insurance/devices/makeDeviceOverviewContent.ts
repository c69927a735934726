import type { UseQueryResult } from '@tanstack/react-query';
import type { Handset, HandsetEntry, HandsetInsurance } from '@/api-client/services/handsets/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { OstrikInfo } from '@/api-client/services/ostrik-subscription/types';
import { isSameNumber } from '@/core/format/phoneNumbers';
import { lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import type { ProductIconName } from '@/design-system/product-icons';
import { makeCard, makeGroup, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { OptionalItem } from '@/framework/content/types';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import { isNotFound } from '@/screens/shared/reading/failureOf';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { failureWithoutData, type Reading } from '@/screens/shared/reading/queryState';
import { makeEsimStatusFeedbackCard } from '@/screens/subscriptions/model/sim-cards/esimStatus';
import type { SimAction } from '@/screens/subscriptions/model/sim-cards/getSimActions';
import { makeSimDetails, type SimDetails } from '@/screens/subscriptions/model/sim-cards/makeSimDetails';
import {
  makeLoadingSimContent,
  makePukRefusal,
  makeSimActionRows,
} from '@/screens/subscriptions/model/sim-cards/simCardParts';

type DeviceSubscription = Pick<MobileSubscription, 'petTrackerInfo' | 'simcards' | 'hasOstrik'>;

interface DeviceOverview extends Pick<SimDetails, 'sim' | 'puk' | 'onCopy'> {
  msisdn?: string;
  handset?: Handset;
  subscription?: DeviceSubscription;
  handsets: UseQueryResult<HandsetEntry[]>;
  isPukRefused: boolean;
  /** What the employer pays for. */
  equipment: Reading<OstrikInfo>;
  actions: SimAction[];
  onUnblock: () => void;
  onOpenEquipment: () => void;
  onOpenAgreement: (type: 'duvo' | 'watch') => void;
  onOpenInsurance: (insuranceId: string) => void;
}

const describe = (product: { texts?: HandsetInsurance['texts'] }) =>
  lookupText(product.texts, 'ONE_LINE_DESCRIPTION');

const makeBlockedCard = (onUnblock: () => void) =>
  makeCard({ key: 'elevated_action_card', onPress: onUnblock }, [
    {
      type: 'titleTagline',
      key: 'header',
      props: {
        title: getString('sim_blocked_status_title'),
        tagline: getString('sim_blocked_status_description'),
        isInteractive: true,
      },
    },
    { type: 'details', key: 'info', props: { details: getString('sim_open_title'), state: 'warning' } },
  ]);

/** The details of the SIM card to show. A pet tracker's come from its subscription. */
function getShownSim({ msisdn, sim, subscription }: DeviceOverview): SimDetails['sim'] {
  const { iccId, type, isEsim, esimInfo } = sim ?? {};
  if (!subscription?.petTrackerInfo) return sim && { iccId, type, isEsim, esimInfo };
  const card = subscription.simcards?.find((found) => isSameNumber(found.msisdn, msisdn));
  return { iccId: card?.iccId, type: card?.simCardType, isEsim, esimInfo };
}

function makeEquipmentCard({ equipment, subscription, onOpenEquipment }: DeviceOverview): OptionalItem {
  if (equipment.data) {
    const companyName = equipment.data.organizationName;
    const title = companyName
      ? getString('device_overview_additional_services_ostrik_company_title__format', { companyName })
      : getString('device_overview_additional_services_ostrik_title');
    return makeProductIconCard(title, {
      productIcon: 'OstrikShopIcon',
      tagline: getString('device_overview_additional_services_ostrik_description'),
      key: 'ostrikDetails',
      onPress: onOpenEquipment,
    });
  }
  // Customers without such an employer get a 404.
  const error = failureWithoutData(equipment);
  if (!subscription?.hasOstrik || !error || isNotFound(error)) return undefined;
  return makeReadErrorCard(error, equipment.refetch, {
    title: getString('frontpage_ostrik_error_title'),
    key: 'ostrik_error',
  });
}

function getInsuranceIcon({ insuranceType = '' }: HandsetInsurance): ProductIconName {
  if (insuranceType.includes('PLUS')) return 'PlussforsikringIcon';
  return insuranceType.includes('SCREEN') ? 'SkjermforsikringIcon' : 'ForsikringIcon';
}

function makeAgreementCards(overview: DeviceOverview): OptionalItem[] {
  const { agreement, watchAgreement, insurances = [] } = overview.handset ?? {};
  return [
    makeEquipmentCard(overview),
    agreement &&
      makeProductIconCard(getString('services_duvo_mobile_title'), {
        productIcon: 'DUVOIcon',
        tagline: describe(agreement),
        key: 'duvo_agreement',
        onPress: () => overview.onOpenAgreement(watchAgreement ? 'watch' : 'duvo'),
      }),
    ...insurances.map((insurance) =>
      makeProductIconCard(insurance.name, {
        productIcon: getInsuranceIcon(insurance),
        tagline: describe(insurance),
        key: String(insurance.inventoryProductId ?? insurance.insuranceId),
        onPress: () => overview.onOpenInsurance(String(insurance.insuranceId)),
      }),
    ),
  ];
}

/** Leaves out links to other SIM cards. A pet tracker's SIM card can only be blocked and unblocked. */
function selectActions({ actions, subscription }: DeviceOverview): SimAction[] {
  if (subscription?.petTrackerInfo) return actions.filter(({ key }) => ['block', 'unblock'].includes(key));
  return actions.filter(({ key }) => !['shortcut_order_sim', 'all_sims'].includes(key));
}

export function makeDeviceOverviewContent(overview: DeviceOverview) {
  if (overview.handsets.isPending) return makeLoadingSimContent();
  const { handset, sim, subscription, handsets, isPukRefused, puk, onCopy } = overview;
  const description = sim && describe(sim);
  const isFound = handset || sim || subscription?.petTrackerInfo || overview.equipment.data;
  const details = makeSimDetails({
    imei: handset?.imei,
    sim: getShownSim(overview),
    subscription,
    puk,
    onCopy,
  });
  return makeScreenContent([
    {
      data: [
        sim?.barringStatus?.status === 'BARRED' && makeBlockedCard(overview.onUnblock),
        {
          type: 'standaloneProductIcon',
          key: 'deviceImage',
          props: {
            align: 'center',
            size: 'XL',
            icon: 'FallbackPhonePlanIcon',
            iconSource: handset?.image?.url,
          },
        },
      ],
    },
    {
      data: [
        ...(handsets.data && isFound ? [] : makeMissingContent(handsets)),
        makeEsimStatusFeedbackCard(sim?.esimInfo?.status),
        isPukRefused && makePukRefusal(),
        makeGroup('details', details),
      ],
    },
    { data: [description && makeText('simCarddescription', description)] },
    { title: getString('device_overview_your_agreements'), data: makeAgreementCards(overview) },
    { title: getString('device_overview_manage_sims'), data: makeSimActionRows(selectActions(overview)) },
  ]);
}
