import type { QueryState } from '@/core/cache/freshness';
import { lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeGroup, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { PropsOf } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { makeEsimStatusFeedbackCard } from '../model/sim-cards/esimStatus';
import type { SimAction } from '../model/sim-cards/getSimActions';
import { makeSimDetails, type SimDetails } from '../model/sim-cards/makeSimDetails';
import { makeLoadingSimContent, makePukRefusal, makeSimActionRows } from '../model/sim-cards/simCardParts';
import { getSimCardImage } from '../model/sim-cards/simIcons';

interface SimOverview extends Omit<SimDetails, 'subscription'> {
  subscription?: SimDetails['subscription'] & { isPrepaid?: boolean };
  /** The query in which the card is looked for. */
  handsets: QueryState;
  isPukRefused: boolean;
  actions: SimAction[];
  /** Whether `onActivate` opens the newer screen, which can also install the eSIM on this phone. */
  isActivatedInApp: boolean;
  onActivate?: () => void;
  onUnblock?: () => void;
  onReadAbout2G: () => void;
}

function makeActionCard(key: string, props: PropsOf<'circleIcon'>, onPress?: () => void) {
  const isInteractive = !!onPress;
  return makeScreenStack(
    [{ onPress, blocks: [{ type: 'circleIcon', key: `header_${key}`, props: { ...props, isInteractive } }] }],
    `elevated_action_card_${key}`,
  );
}

const makeActivationCard = ({ isActivatedInApp, onActivate }: SimOverview) =>
  makeActionCard(
    'qr_code',
    isActivatedInApp
      ? {
          icon: 'SimIcon',
          title: getString('esim_overview_activate_card_title'),
          tagline: getString('esim_overview_activate_card_tagline'),
        }
      : {
          icon: 'QrIcon',
          title: getString('generic_qr_code'),
          tagline: getString('sim_activate_resolve_qr'),
        },
    onActivate,
  );

const makeUnblockCard = ({ onUnblock }: SimOverview) =>
  makeActionCard(
    'unblock',
    {
      icon: 'LockOutlineClosedIcon',
      title: getString('sim_blocked_status_title'),
      tagline: getString('sim_blocked_status_description'),
    },
    onUnblock,
  );

const make2GWarning = ({ onReadAbout2G }: SimOverview) =>
  makeFeedbackCard(
    getString('sim_overview_2g_warning_title'),
    getString('sim_overview_2g_warning_body'),
    'warning',
    {
      onPress: onReadAbout2G,
      key: '2gwarning',
      primaryAction: { label: getString('generic_read_more'), action: onReadAbout2G },
    },
  );

const makeSimErrorCard = ({ error, refetch }: QueryState) =>
  makeReadErrorCard(error ?? getString('sim_info_not_found'), refetch);

export function makeSimOverviewContent(overview: SimOverview) {
  const { handsets, sim, subscription, isPukRefused } = overview;
  if (!sim && checkNone(handsets, { isExpected: true }).state === 'reading') return makeLoadingSimContent();
  const description = sim?.type !== 'MAIN' && lookupText(sim?.texts, 'ONE_LINE_DESCRIPTION');
  return makeScreenContent([
    {
      data: [
        sim?.esimInfo?.hasQrCode && makeActivationCard(overview),
        sim?.barringStatus?.status === 'BARRED' && makeUnblockCard(overview),
        {
          type: 'standaloneProductIcon',
          key: 'simIcon',
          props: {
            align: 'center',
            size: 'XL',
            icon: getSimCardImage(subscription?.isPrepaid, undefined, sim),
          },
        },
      ],
    },
    {
      data: [
        !sim && makeSimErrorCard(handsets),
        sim?.network === '2G' && make2GWarning(overview),
        makeEsimStatusFeedbackCard(sim?.esimInfo?.status),
        isPukRefused && makePukRefusal(),
        makeGroup('details', makeSimDetails(overview)),
      ],
    },
    { data: description ? [makeText('simCarddescription', description)] : [] },
    { title: getString('SimCardOverviewScreen:manage_sim'), data: makeSimActionRows(overview.actions) },
  ]);
}
