import { copyToClipboard } from '@/core/copyToClipboard';
import { getSimName } from '@/core/format/names';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { Screen } from '@/framework/content/Screen';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { findSimCard } from '../model/sim-cards/findSimCard';
import { getSimActions } from '../model/sim-cards/getSimActions';
import { useSimCard } from '../model/sim-cards/useSimCard';
import { makeSimOverviewContent } from './makeSimOverviewContent';

export function SimCardOverviewScreen({ params, navigation }: ScreenProps<'SimCardOverviewScreen'>) {
  const { msisdn, simMsisdn: wantedMsisdn, iccId: wantedIccId } = params;
  const { handsets, sim, refreshHandlers, ...details } = useSimCard({
    msisdn: wantedMsisdn,
    find: (devices) => findSimCard(devices, { iccId: wantedIccId, msisdn: wantedMsisdn }),
  });
  const isActivatedInApp = useFeature('featureFlagenableEsimApis');
  const snackService = useSnackService();
  const openLink = useTrustedLinkOpener();

  useTitle(sim && (sim.personalName ?? getSimName(sim.type)));

  const { iccId, msisdn: simMsisdn } = sim ?? {};
  const actions = getSimActions(sim, msisdn, navigation);
  const activate = (card: { iccId: string; msisdn: string }) =>
    navigation.navigate(isActivatedInApp ? 'ESimActivationOverviewScreen' : 'QRCodeActivationScreen', card);
  return (
    <Screen
      layout="default"
      refreshHandlers={refreshHandlers}
      content={makeSimOverviewContent({
        ...details,
        sim,
        handsets,
        actions,
        isActivatedInApp,
        onActivate: iccId && simMsisdn ? () => activate({ iccId, msisdn: simMsisdn }) : undefined,
        onUnblock: actions.find(({ key }) => key === 'unblock')?.onPress,
        onReadAbout2G: () => openLink(remoteText('URL2GsimReadMore')),
        onCopy: (puk, code) => {
          copyToClipboard(code);
          snackService.showSnack(getString('DeviceOverviewScreen:puk_code_copied__format', { puk }));
        },
      })}
    />
  );
}
