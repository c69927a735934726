import zerudaruver from '@assets/overview/zerudaruver.svg';
import { useWindowDimensions } from 'react-native';
import { getString } from '@/core/texts/getString';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { useSafeLayoutWidth } from '@/design-system/theme/layoutWidths';
import { makeCard, makeGroup, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { LayoutScreen } from '@/framework/layouts/LayoutScreen';

const rules = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

/** Ten rules for staying safe online. */
export function ZerudaruverPromoScreen() {
  const { height } = useWindowDimensions();
  const { spacing } = useKvadra().theme;
  const cardWidth = useSafeLayoutWidth() / 2 - spacing.S;
  return (
    <LayoutScreen
      layout="hero"
      headerImage={zerudaruver}
      headerImageHeight={height / 2.5}
      content={makeScreenContent([
        {
          data: [
            makeGroup('heading', [
              {
                type: 'onboardingTitleText',
                key: 'title',
                props: { title: getString('ZerudaruverPromoScreen:screen_title'), alignment: 'center' },
              },
              makeText('body', getString('ZerudaruverPromoScreen:body'), 'center'),
            ]),
            {
              type: 'carousel',
              key: 'rules',
              props: {
                cardType: 'horizontal',
                showPageDots: false,
                defaultItemWidth: cardWidth,
                content: rules.map((rule) =>
                  makeCard({ key: String(rule), fillContainer: true }, [
                    { type: 'titleText', key: 'number', props: { title: String(rule) } },
                    makeText('rule', getString(`ZerudaruverPromoScreen:rule_${rule}`)),
                  ]),
                ),
              },
            },
            {
              type: 'subtitleText',
              key: 'greeting',
              props: { title: getString('ZerudaruverPromoScreen:subtitle_text'), alignment: 'center' },
            },
          ],
        },
      ])}
    />
  );
}
