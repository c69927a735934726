import { useGetPaginatedAndFilteredContent } from '@/api-client/second';
import type { TindvoArticle } from '@/api-client/services/tindvo/types';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, OptionalItem, StackItem } from '@/framework/content/types';
import { type LinkOpener, useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent, makeRefreshErrorCard } from '@/screens/shared/reading/makeMissingContent';

const makeArticleCard = (
  key: string,
  picture: OptionalItem,
  texts: OptionalItem[],
  onRead?: () => void,
): StackItem =>
  makeScreenStack(
    [
      { fillWholeSlotWidth: true, fillWholeSlotHeight: true, blocks: [picture] },
      {
        blocks: [
          ...texts,
          {
            type: 'filledButtonBlock',
            key: `${key}_read`,
            props: { secondaryTitle: getString('generic_read'), secondaryOnPress: onRead },
          },
        ],
      },
    ],
    key,
  );

const makeArticle = (
  { id, mainImage, title, body }: TindvoArticle,
  onRead: () => void,
  linkOpener: LinkOpener,
): StackItem =>
  makeArticleCard(
    id,
    mainImage && { type: 'heroImage', key: `${id}_image`, props: { source: mainImage } },
    [
      title && { type: 'titleText', key: `${id}_title`, props: { title } },
      body && {
        type: 'htmlText',
        key: `${id}_body`,
        props: { html: body, linkOpener, textProps: { numberOfLines: 10, ellipsizeMode: 'tail' } },
      },
    ],
    onRead,
  );

const makePlaceholder = (key: string): StackItem =>
  makeArticleCard(key, { type: 'heroImage', key: `${key}_image`, props: { source: '' } }, [
    { type: 'titleText', key: `${key}_title`, props: { title: getString('generic_loading') } },
    makeText(`${key}_body`, getString('generic_loading')),
  ]);

/** All articles about scams that are going on. */
export function TindvoArchiveScreen({ navigation }: Pick<ScreenProps<'TindvoArchiveScreen'>, 'navigation'>) {
  const isEnabled = useFeature('featureFlagShowGlenvo');
  const articles = useGetPaginatedAndFilteredContent(undefined, { query: { enabled: isEnabled } });
  const { data } = articles;
  const openLink = useLinkOpener();

  const makeCarousel = (content: StackItem[], isLoading: boolean): ContentItem => ({
    type: 'carousel',
    key: 'articles',
    props: { cardType: 'vertical', showPageDotArrows: true, isLoading, content },
  });
  const makeContent = (): OptionalItem[] => {
    if (!data?.length)
      return makeMissingContent(isEnabled ? articles : [], {
        loading: [makeCarousel(['first', 'second'].map(makePlaceholder), true)],
        none: (say) => ({
          type: 'subtitleText',
          key: 'no_articles',
          props: { title: say('TindvoArchiveScreen:no_articles') },
        }),
      });
    const cards = data.map((article) =>
      makeArticle(
        article,
        () => navigation.navigate('TindvoArticleScreen', { articleId: article.id }),
        openLink,
      ),
    );
    return [makeCarousel(cards, false), makeRefreshErrorCard(articles)];
  };
  return <Screen layout="default" content={makeScreenContent([{ data: makeContent() }])} />;
}
