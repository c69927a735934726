import { useLayoutEffect, useState } from 'react';
import { getCurrentDate } from '@/core/dates';
import { HeaderButton } from '@/design-system/components/HeaderButton';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { share } from '@/platform/share';
import { createErrorDetailsTextPretty, createSharableText } from './errorDetailsText';

/** A failure in all its details, to read and to hand on. */
export function ErrorDetailsScreen({ params: { errorInfo }, navigation }: ScreenProps<'ErrorDetailsScreen'>) {
  const [moment] = useState(getCurrentDate);
  const [routes] = useState(() => navigation.getState().routes);
  const sections = createErrorDetailsTextPretty(errorInfo, moment, routes);
  const text = createSharableText(sections);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderButton
          type="tertiary"
          icon="ShareIcon"
          label=""
          accessibilityLabel="Share"
          onPress={() => void share.text(text)}
        />
      ),
    });
  }, [navigation, text]);

  return (
    <Screen
      layout="default"
      content={makeScreenContent(
        sections.map(({ title, lines }, place) => ({
          key: `${place}`,
          data: [
            // Not the title of the section, which doesn't show without content: some parts have no lines.
            { type: 'titleText', key: `${place}_title`, props: { title } },
            ...lines.map((description, line) => makeText(`${place}_${line}`, description)),
          ],
        })),
      )}
    />
  );
}
