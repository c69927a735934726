import { useState } from 'react';
import { getCurrentCustomVariables } from '@/access/surveys';
import { copyToClipboard } from '@/core/copyToClipboard';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import { appInfo } from '@/platform/appInfo';
import { makeDeveloperCard } from '../makeDeveloperCard';

const oldestPlatform = 27;
const rules = `• Set to <b>Only Certain screens</b><br><br>
• Set Screen name to <b>_dev_feedback_test_screen</b>.<br><br>
This will cause any Survey to show up here<br><br>
• Additional values can be used form the list below! 👇`;

/** Where a survey under test shows, with the values that its rules can use. */
export function UserFeedbackTestScreen() {
  const openLink = useLinkOpener();
  const [values, setValues] = useState(getCurrentCustomVariables);
  const cards = [...values]
    .sort((one, other) => one.key.localeCompare(other.key))
    .map(({ key, value }) =>
      makeDeveloperCard(
        key,
        [
          {
            type: 'titleTagline',
            key: 'value',
            props: { title: `Key: ${key}`, tagline: `value: ${value}`, isInteractive: false },
          },
          {
            type: 'statusTag',
            key: 'copy',
            props: { status: 'info', size: 'S', showIcon: true, label: 'Tap to copy' },
          },
        ],
        () => copyToClipboard(`${key} = ${value}`),
      ),
    );
  const warning: OptionalItem =
    Number(appInfo.platformVersion) < oldestPlatform &&
    makeFeedbackCard(
      'This android version is not supported',
      `Minimum android SDK: ${oldestPlatform}`,
      'warning',
      { info: 'Feedback will not function' },
    );
  return (
    <Screen
      layout="default"
      refreshHandlers={[async () => setValues(getCurrentCustomVariables())]}
      content={makeScreenContent([
        {
          data: [
            { type: 'titleText', key: 'title', props: { title: 'This screen should trigger inercepts' } },
            warning,
          ],
        },
        {
          title: 'How to setup rules',
          data: [{ type: 'htmlText', key: 'rules', props: { html: rules, linkOpener: openLink } }],
        },
        {
          title: 'Currently set custom values',
          data: [
            {
              type: 'disclaimerText',
              key: 'count',
              props: { text: `${values.length} values set during this session` },
            },
            ...cards,
          ],
        },
      ])}
    />
  );
}
