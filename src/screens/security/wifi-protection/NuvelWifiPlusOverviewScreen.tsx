import { useToggleVpn } from '@/access/vpn/useToggleVpn';
import { useVpnState, vpnStateName } from '@/access/vpn/vpnState';
import { usePermissionsService, useVpnService } from '@/core/locator/ServiceLocatorContext';
import { useIsVpnInstalled } from '@/core/locator/useIsVpnInstalled';
import { useNetworkState } from '@/core/networkState';
import { useLocationPermissionStatus } from '@/core/permissions/usePermissionStatus';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import { makeCard, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem, StackSlot } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { useOnFocus } from '@/framework/navigation/useOnFocus';
import { showDialog } from '@/platform/dialog';
import { shownOnPage, useTellFailure } from '@/screens/shared/changing/useTellFailure';
import { makeVpnErrorCard } from '../model/makeVpnErrorCard';
import { makeVpnSwitch } from '../model/makeVpnSwitch';
import { MissingVpn } from './MissingVpn';
import { useCarrierId } from './useCarrierId';
import { useVpnProduct } from './useVpnProduct';

/** Facts for developers, in English only. */
function useDebugCard(): OptionalItem {
  const [isDeveloper] = usePreference('_devMode');
  const [showsState] = usePreference('_devShowVPNConnectionStatus');
  const [product] = usePreference('nuvelWiFi');
  const service = useVpnService();
  const state = useVpnState(service);
  const carrierId = useCarrierId(service);
  if (!isDeveloper || !showsState) return undefined;
  const row = (key: string, title: string, tagline: string): StackSlot => ({
    blocks: [{ type: 'titleTaglineText', key, props: { title, tagline } }],
  });
  return makeScreenStack(
    [
      row('debug_state', 'debug VPN', `State: ${state} ${vpnStateName(state) ?? ''}`),
      row('debug_carrier', product ?? '', `Carrier ID: ${carrierId ?? ''}`),
    ],
    'debug_vpn_stack',
  );
}

function makeSessionCard({
  isOn,
  sessionLength,
}: Pick<ReturnType<typeof useToggleVpn>, 'isOn' | 'sessionLength'>) {
  const isActive = isOn && sessionLength !== '';
  return makeCard('vpn_card', [
    {
      type: 'titleTaglineText',
      key: 'session',
      props: {
        title: getString('generic_vpn'),
        tagline: isActive
          ? getString('NuvelWifiPlusOverviewScreen_active_session__format', { time: sessionLength })
          : getString('NuvelWifiPlusOverviewScreen_inactive_session'),
      },
    },
    {
      type: 'statusTag',
      key: 'session_status',
      props: {
        size: 'S',
        label: getString(isActive ? 'generic_on' : 'generic_off'),
        status: isActive ? 'success' : 'info',
        showIcon: isActive,
      },
    },
  ]);
}

function makeNetworkTexts(networkName: string | undefined, isNotOnWifi: boolean, isBusiness: boolean) {
  if (networkName)
    return { title: getString('NuvelWifiPlusOverviewScreen_current_network'), tagline: networkName };
  if (!isNotOnWifi) return { title: getString('NuvelWifiPlusOverviewScreen_network_name_unavailable') };
  return {
    title: getString(
      isBusiness
        ? 'NuvelWifiPlusOverviewScreen_nuvel_zone_no_wifi_connection'
        : 'NuvelWifiPlusOverviewScreen_no_wifi_connection',
    ),
  };
}

/** Switches the VPN, and tells on which networks it starts by itself. */
export function NuvelWifiPlusOverviewScreen({ navigation }: ScreenProps<'NuvelWifiPlusOverviewScreen'>) {
  const ownVpn = useVpnProduct();
  const { product } = ownVpn;
  const isInstalled = useIsVpnInstalled(useVpnService());
  const { networkName, isNotOnWifi, refresh } = useNetworkState();
  const permissions = usePermissionsService();
  const isLocationGranted = useLocationPermissionStatus(permissions) === 'granted';
  const tellFailure = useTellFailure();
  const vpn = useToggleVpn(({ title, description }) => tellFailure([title, description], shownOnPage));
  const debugCard = useDebugCard();

  const [, setHasSetUp] = usePreference('VPNSetupThroughNewFlow');
  useOnFocus(() => {
    setHasSetUp(true);
    void refresh();
  });

  // A customer who no longer has the product can still switch off a running VPN.
  if (!product && !vpn.isOn) return <MissingVpn {...ownVpn} />;

  const confirmRemoval = (network: string) =>
    showDialog(
      getString('NuvelWifiPlusOverviewScreen:remove_network_title__format', { networkName: network }),
      getString('NuvelWifiPlusOverviewScreen:remove_network_description'),
      [
        { text: getString('generic_cancel'), style: 'cancel' },
        {
          text: getString('generic_remove'),
          onPress: () => void vpn.removeNetworkAndRestart(network, networkName),
        },
      ],
    );

  const networkCard = makeScreenStack(
    [
      {
        blocks: [
          {
            type: 'titleTagline',
            key: 'current_network',
            props: {
              ...makeNetworkTexts(networkName, isNotOnWifi, product === 'radirOduz'),
              isInteractive: false,
            },
          },
        ],
      },
      {
        blocks: [
          makeVpnSwitch(
            vpn,
            { networkName, isNotOnWifi },
            getString('NuvelWifiPlusOverviewScreen:automatic_vpn'),
          ),
        ],
      },
    ],
    'current_network_card',
  );
  // Without the name of the Wi-Fi, the VPN can't be switched on.
  const locationCard =
    !isLocationGranted &&
    !isNotOnWifi &&
    makeFeedbackCard(
      getString('NuvelWifiSetupLocationAccess:permission_denied_title'),
      getString('NuvelWifiSetupLocationAccess:permission_denied_description'),
      'warning',
      {
        key: 'location',
        primaryAction: {
          label: getString('vpn_location_access_primary_button_title'),
          action: () => void permissions.requestLocationPermission(),
        },
      },
    );
  // A link leads here whether or not the VPN was ever set up.
  const setupCard = makeFeedbackCard(
    getString('vpn_nuvel_zone_get_started'),
    getString('nuvel_vpn_onboarding_section_info_0'),
    'info',
    {
      key: 'setup',
      primaryAction: {
        label: getString('generic_get_started'),
        action: () => navigation.navigate('NuvelWifiPlusSetupScreen'),
      },
    },
  );
  return (
    <Screen
      layout="default"
      refreshHandlers={[refresh]}
      content={makeScreenContent([
        {
          key: 'top_section',
          data: [
            debugCard,
            ...(isInstalled ? [makeSessionCard(vpn), networkCard, locationCard] : [setupCard]),
            makeVpnErrorCard(vpn, () => navigation.navigate('VpnDeviceManagementScreen')),
            isNotOnWifi && {
              type: 'disclaimerText',
              key: 'not_connected_to_wifi',
              props: { text: getString('NuvelWifiPlusOverviewScreen_not_on_wifi') },
            },
          ],
        },
        {
          title: getString('NuvelWifiPlusOverviewScreen:saved_networks_section_title'),
          data: [
            makeText(
              'saved_networks_description',
              getString('NuvelWifiPlusOverviewScreen:saved_networks_section_description'),
            ),
            ...vpn.untrustedNetworks.map((network) =>
              makeScreenStack(
                [
                  {
                    onPress: () => confirmRemoval(network),
                    accessibilityHint: getString('generic_remove'),
                    blocks: [
                      {
                        type: 'titleTagline',
                        key: `${network}_title`,
                        props: { title: network, isInteractive: true, interactiveIcon: 'TrashcanIcon' },
                      },
                    ],
                  },
                ],
                network,
              ),
            ),
          ],
        },
      ])}
    />
  );
}
