import zerudaruver from '@assets/overview/zerudaruver.svg';
import { useWindowDimensions } from 'react-native';
import { getString } from '@/core/texts/getString';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { useSafeLayoutWidth } from '@/design-system/theme/layoutWidths';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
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
          type: 'blank',
          data: [
            makeScreenStack(
              [
                {
                  blocks: [
                    {
                      type: 'onboardingTitleText',
                      key: 'title',
                      props: { title: getString('ZerudaruverPromoScreen:screen_title'), alignment: 'center' },
                    },
                    {
                      type: 'descriptionText',
                      key: 'body',
                      props: { description: getString('ZerudaruverPromoScreen:body'), alignment: 'center' },
                    },
                  ],
                },
              ],
              'heading',
              { canvas: true },
            ),
            {
              type: 'carousel',
              key: 'rules',
              props: {
                cardType: 'horizontal',
                showPageDots: false,
                defaultItemWidth: cardWidth,
                content: rules.map((rule) =>
                  makeScreenStack(
                    [
                      {
                        blocks: [
                          { type: 'titleText', key: 'number', props: { title: String(rule) } },
                          {
                            type: 'descriptionText',
                            key: 'rule',
                            props: { description: getString(`ZerudaruverPromoScreen:rule_${rule}`) },
                          },
                        ],
                      },
                    ],
                    String(rule),
                    { fillContainer: true },
                  ),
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
