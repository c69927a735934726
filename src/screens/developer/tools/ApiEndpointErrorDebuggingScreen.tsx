import { toggleElement } from '@/core/arrays';
import { usePreference } from '@/core/preferences/usePreference';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { makeDeveloperCard } from '../makeDeveloperCard';

const services = [
  'agreements',
  'bank-id-identification',
  'contacts',
  'countries',
  'customers',
  'family-bonus',
  'fixed-subscription',
  'handsets',
  'invites',
  'invoices',
  'ysmer',
  'mobile-product',
  'mobile-roaming-service',
  'mobile-subscription',
  'mobile-traffic-configuration',
  'mobile-usage',
  'ostrik-subscription',
  'payment-connect',
  'payment-vipps',
  'veltrum-zarezurer',
];

/** Lets calls to chosen services fail on this device, with a code of the developer's choice. */
export function ApiEndpointErrorDebuggingScreen() {
  const [disabled, setDisabled] = usePreference('disabledApiEndpoints');
  const [resourceId, setResourceId] = usePreference('disabledApiResourceId');
  const [errorCode, setErrorCode] = usePreference('disabledApiErrorCode');
  const areAllOff = services.every((name) => disabled.includes(name));
  const names = [...services, ...disabled.filter((name) => !services.includes(name))];

  const makeSwitch = (description: string, selected: boolean, onPress: () => void) =>
    makeDeveloperCard(description, [
      { type: 'switchItem', key: 'switch', props: { description, selected, onPress } },
    ]);
  const toggle = (name: string) => setDisabled(toggleElement(disabled, name));
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          key: 'values',
          data: [
            makeText(
              'about',
              'Set custom error codes and resource ids. This will be used for mapping custom error messages from remote config',
            ),
            {
              type: 'textField',
              key: 'resource_id',
              props: {
                label: 'resource id',
                placeholder: 'mobile-product',
                size: 'S',
                keyboardType: 'default',
                value: resourceId,
                onChangeText: setResourceId,
              },
            },
            {
              type: 'textField',
              key: 'error_code',
              props: {
                label: 'error code',
                placeholder: '1',
                size: 'S',
                keyboardType: 'number-pad',
                value: errorCode,
                onChangeText: setErrorCode,
              },
            },
          ],
        },
        {
          key: 'all',
          data: [makeSwitch('All endpoints', areAllOff, () => setDisabled(areAllOff ? [] : services))],
        },
        {
          key: 'single',
          data: names.map((name) => makeSwitch(name, disabled.includes(name), () => toggle(name))),
        },
      ])}
    />
  );
}
