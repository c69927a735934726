import glenvo from '@assets/security/glenvo.mp4';
import tindvo from '@assets/security/tindvo.mp4';
import veltrum_zarezurer from '@assets/security/veltrum_zarezurer.mp4';
import { getString, type TextKey } from '@/core/texts/getString';
import { palette } from '@/design-system/product-icons/draw/palette';
import { makeGroup } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, StackItem } from '@/framework/content/types';
import {
  makeOnboardingPages,
  makeOnboardingText,
  makeOnboardingTitle,
  makePagerFooter,
} from '../model/onboardingPages';

interface Texts {
  title: TextKey;
  body: TextKey;
}

const presentations = [
  {
    film: glenvo,
    title: 'GlenvoOnboarding:page_one_title',
    body: 'GlenvoOnboarding:page_one_body',
  },
  {
    film: tindvo,
    title: 'GlenvoOnboarding:page_two_title',
    body: 'GlenvoOnboarding:page_two_body',
  },
  {
    film: veltrum_zarezurer,
    title: 'GlenvoOnboarding:page_three_title',
    body: 'GlenvoOnboarding:page_three_body',
  },
] as const satisfies (Texts & { film: number })[];

const pageCount = presentations.length + 1;
const lastPage = pageCount - 1;

interface ActivationState {
  isNeedingActivation: boolean;
  isActivated: boolean;
  isLoading: boolean;
}

function closingTexts({ isNeedingActivation, isActivated }: ActivationState): Texts {
  if (isNeedingActivation)
    return {
      title: 'GlenvoOnboarding:activation_remains_title',
      body: 'GlenvoOnboarding:activation_remains_body',
    };
  if (isActivated)
    return { title: 'GlenvoOnboarding:activated_title', body: 'GlenvoOnboarding:activated_body' };
  // Shown when the activation status couldn't be read, so the text fits every customer.
  return presentations[2];
}

const makeTexts = ({ title, body }: Texts, index: number, isLoading: boolean): StackItem =>
  makeGroup(`glenvoOnboarding${index + 1}`, [
    { ...makeOnboardingTitle(getString(title)), isLoading },
    { ...makeOnboardingText('body', getString(body)), isLoading },
  ]);

const makeFilm = (source: number, height: number): StackItem =>
  makeScreenStack(
    [
      {
        fillWholeSlotWidth: true,
        fillWholeSlotHeight: true,
        hideSeparatorLine: true,
        blocks: [
          {
            type: 'video',
            key: `film${source}`,
            // The films' own background has this colour.
            props: {
              source,
              contentFit: 'contain',
              style: { height, aspectRatio: undefined, backgroundColor: palette.screen },
            },
          },
        ],
      },
    ],
    'videoStack',
    { fullWidthCanvas: true },
  );

interface OnboardingPage {
  page: number;
  onChange: (page: number) => void;
  activation: ActivationState & { card: StackItem };
}

/** A film with its text, and at the end how far the customer has come. */
export function makeOnboardingContent(
  { page, onChange, activation }: OnboardingPage,
  { filmHeight, inset }: { filmHeight: number; inset: number },
) {
  const film = presentations[page]?.film;
  const { isNeedingActivation, isLoading } = activation;
  const above: ContentItem[] = film
    ? [makeFilm(film, filmHeight)]
    : [{ type: 'contentSeparator', key: 'top', props: { size: 'XL' } }, activation.card];
  const texts = makeOnboardingPages({
    key: 'glenvoOnboardingCarousel',
    page,
    onChange,
    inset,
    content: [...presentations, closingTexts(activation)].map((shown, index) =>
      makeTexts(shown, index, index === lastPage && isLoading && !isNeedingActivation),
    ),
  });
  return makeScreenContent([{ data: [...above, texts] }]);
}

interface OnboardingActions {
  onPress: () => void;
  onPostpone: () => void;
}

export function makeOnboardingFooter(
  { page, onChange, activation }: OnboardingPage,
  { onPress, onPostpone }: OnboardingActions,
): StackItem {
  const isLast = page === lastPage;
  const { isNeedingActivation } = activation;
  const finish = isNeedingActivation ? 'GlenvoOnboarding:finish_activation' : 'GlenvoOnboarding:to_security';
  const skip = {
    label: getString(isLast ? 'GlenvoOnboarding:do_it_later' : 'generic_skip'),
    onPress: isLast ? onPostpone : () => onChange(lastPage),
  };
  return makePagerFooter({
    key: 'glenvoOnboardingFooter',
    page,
    pageCount,
    onChange,
    next: {
      label: getString(isLast ? finish : 'generic_continue'),
      onPress: isLast ? onPress : () => onChange(page + 1),
    },
    skip: isLast && !isNeedingActivation ? undefined : skip,
  });
}
