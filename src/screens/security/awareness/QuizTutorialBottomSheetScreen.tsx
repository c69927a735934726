import emptyStreaks from '@assets/security/emptyStreaks.svg';
import streaks from '@assets/security/streaks.svg';
import { getString, type TextKey } from '@/core/texts/getString';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { BaseBottomSheetScreen } from '@/framework/sheets/BaseBottomSheetScreen';

const makeHeader = (key: TextKey, imgSrc: number): ContentItem => ({
  type: 'detailsIconText',
  key,
  props: { details: getString(key), icon: { type: 'graphic', imgSrc, size: '3XL' } },
});

const makeRule =
  (icon: 'SuccessIcon' | 'CloseIcon') =>
  (key: TextKey): ContentItem => ({
    type: 'listDescription',
    key,
    props: { description: getString(key), icon, ...(icon === 'CloseIcon' && { size: 'S' }) },
  });

/** How a streak is kept, and what breaks it. */
export const QuizTutorialBottomSheetScreen = ({
  navigation,
}: Pick<ScreenProps<'QuizTutorialBottomSheetScreen'>, 'navigation'>) => (
  <BaseBottomSheetScreen
    topPadding="M"
    bottomPadding="L"
    onDismiss={() => navigation.pop()}
    content={[
      {
        title: getString('generic_how_it_works'),
        data: [
          makeHeader('generic_streak', streaks),
          ...(
            [
              'LirvoQuizHowTo:Streaks1',
              'LirvoQuizHowTo:Streaks2',
              'LirvoQuizHowTo:Streaks3',
              'LirvoQuizHowTo:Streaks4',
            ] as const
          ).map(makeRule('SuccessIcon')),
          makeHeader('lirvoQuizHowTo:StreaksBrokenTitle', emptyStreaks),
          ...(['LirvoQuizHowTo:StreaksBroken1', 'LirvoQuizHowTo:StreaksBroken2'] as const).map(
            makeRule('CloseIcon'),
          ),
        ],
      },
    ]}
  />
);
