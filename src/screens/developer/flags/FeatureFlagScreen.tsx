import { usePreference } from '@/core/preferences/usePreference';
import { makeButton } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeDeveloperCard } from '../makeDeveloperCard';
import { useDevelopmentFlags } from './useDevelopmentFlags';
import { type FeatureFlagEntry, useFeatureFlags } from './useFeatureFlags';

const mark = (isOn: boolean) => (isOn ? '(on)🟢' : '(off)🔴');

function makeFlagCard(flag: FeatureFlagEntry) {
  const { key, description, overrideValue, currentValue, remoteValue, onOverride, onReset } = flag;
  const value = (name: string, textLeft: string, isOn: boolean): ContentItem => ({
    type: 'listTextLeftRight',
    key: `${key}_${name}`,
    props: { textLeft, textRight: mark(isOn) },
  });
  const values = [
    value('remote_value', 'current value for you:', currentValue),
    value('current_value', 'current value for customer:', remoteValue),
  ];
  if (overrideValue === undefined)
    return makeDeveloperCard(
      key,
      [
        { type: 'titleTagline', key: `${key}_switch`, props: { title: description, isInteractive: false } },
        ...values,
      ],
      onOverride,
    );
  return makeDeveloperCard(key, [
    {
      type: 'switchItem',
      key: `${key}_switch`,
      props: { description, selected: overrideValue, onPress: onOverride },
    },
    {
      type: 'canvasButtonDynamic',
      key: `${key}_reset`,
      props: { type: 'tertiary', alignment: 'right', label: 'reset', onPress: onReset },
    },
    ...values,
  ]);
}

/** Turns features on and off on this device alone. */
export function FeatureFlagScreen() {
  const [isDeveloper] = usePreference('_devMode');
  const { featureFlagsWithOverrides, resetOverrides, isResettingOverrides } = useFeatureFlags();
  const switches = useDevelopmentFlags();
  const shown = featureFlagsWithOverrides.filter(
    ({ overrideValue }) => isDeveloper || overrideValue !== undefined,
  );
  const sections: ScreenSection[] = [
    { key: 'flags', title: '🚩 Feature Flags', data: shown.map(makeFlagCard) },
  ];
  if (isDeveloper)
    sections.push({
      key: 'switches',
      title: '🛠️ Development Flags',
      data: [
        makeScreenStack(
          switches.map((row) => ({ blocks: [row] })),
          'dev_flags',
        ),
      ],
    });
  return (
    <Screen
      layout="default"
      stickySectionHeadersEnabled
      content={makeScreenContent(sections)}
      stickyFooter={makeButton('resetButton', {
        label: 'Reset all overrides',
        disabled: isResettingOverrides,
        onPress: resetOverrides,
      })}
    />
  );
}
