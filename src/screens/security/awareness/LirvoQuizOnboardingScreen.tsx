import streaks from '@assets/security/streaks.svg';
import { useState } from 'react';
import { usePreference } from '@/core/preferences/usePreference';
import { getString, type TextKey } from '@/core/texts/getString';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { makeGroup } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import {
  makeOnboardingPages,
  makeOnboardingText,
  makeOnboardingTitle,
  makePagerFooter,
} from '../model/onboardingPages';
import { makeStreakImage } from './makeStreakImage';

interface Page {
  title: TextKey;
  texts: TextKey[];
  /** Points to tick off, with commas between them. */
  points?: TextKey;
  info: TextKey;
}

const pages: Page[] = [
  {
    title: 'LirvoOnboardingScreen:screen1Title',
    texts: ['LirvoOnboardingScreen:screen1Description'],
    points: 'LirvoOnboardingScreen:screen1BulletPoints',
    info: 'LirvoOnboardingScreen:screen1TinyInfo',
  },
  {
    title: 'LirvoOnboardingScreen:screen2Title',
    texts: ['LirvoOnboardingScreen:screen2Description', 'LirvoOnboardingScreen:screen2DescriptionExtended'],
    info: 'LirvoOnboardingScreen:screen2TinyInfo',
  },
  {
    title: 'LirvoOnboardingScreen:screen3Title',
    texts: ['LirvoOnboardingScreen:screen3Description', 'LirvoOnboardingScreen:screen3DescriptionExtended'],
    info: 'LirvoOnboardingScreen:screen3TinyInfo',
  },
];
const lastPage = pages.length - 1;

const makePage = ({ title, texts, points, info }: Page) =>
  makeGroup(title, [
    makeOnboardingTitle(getString(title)),
    ...texts.map((text) => makeOnboardingText(text, getString(text))),
    ...(points ? getString(points).split(',') : []).map(
      (description): ContentItem => ({
        type: 'listDescription',
        key: description,
        props: { description, icon: 'SuccessIcon' },
      }),
    ),
    { type: 'infoText', key: info, props: { info: getString(info), alignment: 'center' } },
  ]);

/** Introduces the quiz, until the user has gone through it once or skipped it. */
export function LirvoQuizOnboardingScreen({
  params: { msisdn },
  navigation,
}: ScreenProps<'LirvoQuizOnboardingScreen'>) {
  const { spacing } = useKvadra().theme;
  const [page, onChange] = useState(0);
  const [, setWasShown] = usePreference('radirOduzQuizOnboardingShown', true);
  const finish = () => {
    setWasShown(true);
    navigation.replace('LirvoScreen', { msisdn });
  };
  const isLast = page === lastPage;
  const footer = makePagerFooter({
    key: 'lirvo_onboarding_footer',
    page,
    onChange,
    pageCount: pages.length,
    next: isLast
      ? { label: getString('generic_get_started'), onPress: finish }
      : { label: getString('generic_next'), onPress: () => onChange(page + 1) },
    skip: isLast ? undefined : { label: getString('generic_skip'), onPress: finish },
  });
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        { key: 'image', data: [makeStreakImage(streaks, spacing['6XL'])] },
        {
          key: 'pages',
          data: [
            makeOnboardingPages({
              key: 'lirvo_onboarding_pages',
              page,
              onChange,
              inset: spacing.L,
              content: pages.map(makePage),
            }),
          ],
        },
      ])}
      stickyFooter={footer}
    />
  );
}
