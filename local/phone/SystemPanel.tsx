import { device, useDevice } from '@/platform/simulated-phone/device';
import { Choice, Panel } from './controls';

const hour = 3_600_000;

export function SystemPanel() {
  const { language, colorScheme, fontScale, clockOffset, update } = useDevice();
  return (
    <Panel title="System">
      <Choice
        label="Language"
        value={language}
        options={[
          ['nb-NO', 'Norsk bokmål'],
          ['nn-NO', 'Norsk nynorsk'],
          ['en-GB', 'English'],
          ['sv-SE', 'Svenska'],
        ]}
        onChange={(value) => {
          device.set({ language: value });
          // A phone restarts its apps when the language changes.
          frames[0]?.location.reload();
        }}
      />
      <Choice
        label="Appearance"
        value={colorScheme}
        options={[
          ['light', 'Light'],
          ['dark', 'Dark'],
        ]}
        onChange={(value) => device.set({ colorScheme: value })}
      />
      <Choice
        label="Text size"
        value={fontScale}
        options={[
          [0.85, 'Small'],
          [1, 'Normal'],
          [1.3, 'Large'],
          [1.6, 'Larger'],
          [2, 'Largest'],
        ]}
        onChange={(value) => device.set({ fontScale: value })}
      />
      <Choice
        label="Clock"
        value={clockOffset}
        options={[
          [0, 'Right'],
          [hour, 'An hour ahead'],
          [24 * hour, 'A day ahead'],
          [7 * 24 * hour, 'A week ahead'],
          [31 * 24 * hour, 'A month ahead'],
          [365 * 24 * hour, 'A year ahead'],
        ]}
        onChange={(value) => device.set({ clockOffset: value })}
      />
      <Choice
        label="App update"
        value={update}
        options={[
          ['none', 'None'],
          ['waiting', 'One waits'],
          ['failing', 'Check fails'],
        ]}
        onChange={(value) => device.set({ update: value })}
      />
    </Panel>
  );
}
