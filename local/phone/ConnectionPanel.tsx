import { device, useDevice } from '@/platform/simulated-phone/device';
import { Choice, Panel, Switch, TextLine } from './controls';

const places = {
  Oslo: { latitude: 59.9139, longitude: 10.7522, countryCode: 'NO' },
  Tromsø: { latitude: 69.6492, longitude: 18.9553, countryCode: 'NO' },
  Stockholm: { latitude: 59.3293, longitude: 18.0686, countryCode: 'SE' },
  Zürich: { latitude: 47.3769, longitude: 8.5417, countryCode: 'CH' },
  'New York': { latitude: 40.7128, longitude: -74.006, countryCode: 'US' },
  'At sea': { latitude: 57.5, longitude: 3.5, countryCode: '' },
};
type Place = keyof typeof places;
const placeNames = Object.keys(places) as Place[];

export function ConnectionPanel() {
  const { network, wifiName, position, esim } = useDevice();
  const place = placeNames.find((name) => places[name].latitude === position.latitude);
  return (
    <Panel title="Network and place">
      <Choice
        label="Network"
        value={network}
        options={[
          ['wifi', 'Wi-Fi'],
          ['hiddenWifi', 'Wi-Fi, name hidden'],
          ['cellular', 'Mobile data'],
          ['offline', 'Offline'],
        ]}
        onChange={(value) => device.set({ network: value })}
      />
      {network === 'wifi' && (
        <TextLine label="Wi-Fi name" value={wifiName} onChange={(value) => device.set({ wifiName: value })} />
      )}
      <Choice
        label="Place"
        value={place ?? `${position.latitude}, ${position.longitude}`}
        options={placeNames.map((name) => [name, name])}
        onChange={(name) => device.set({ position: places[name as Place] })}
      />
      <Switch
        label="Takes an eSIM"
        value={esim.supported}
        onChange={(supported) => device.set({ esim: { supported } })}
      />
      {esim.supported && (
        <Choice
          label="eSIM installation"
          value={esim.outcome}
          options={[
            ['installed', 'Succeeds'],
            ['cancelled', 'Is cancelled'],
            ['failed', 'Fails'],
          ]}
          onChange={(outcome) => device.set({ esim: { outcome } })}
        />
      )}
    </Panel>
  );
}
