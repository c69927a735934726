import { useGetPaginatedAndFilteredContent } from '@/api-client/second';
import type { TindvoArticle } from '@/api-client/services/tindvo/types';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { OptionalItem, StackSlot } from '@/framework/content/types';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { makeStatusAndDateRow } from '../model/makeStatusAndDateRow';
import { makeCardHeading } from './makeCardHeading';
import type { GlenvoScreenActions } from './useActionDelegateGlenvo';

const shownCount = 2;
const side = 64;

const makeArticleSlot = (
  { id, title = '', leadText = '', mainImage, publishDate, articleTags }: TindvoArticle,
  onPress: () => void,
): StackSlot => ({
  onPress,
  slotSeparatorSize: 'S',
  blocks: [
    makeStatusAndDateRow({ publishDate, topic: articleTags?.[0] }),
    makeScreenStack(
      [
        {
          layoutOptions: { direction: 'row', alignmentHorizontal: 'space-between', gap: 8 },
          blocks: [
            { type: 'titleTaglineText', key: 'article_text', props: { title, tagline: leadText } },
            {
              type: 'image',
              key: 'article_image',
              props: { source: mainImage ?? '', imageStyle: { width: side, height: side, borderRadius: 4 } },
            },
          ],
        },
      ],
      `${id}_content_slot`,
      { canvas: true, transparent: true },
    ),
  ],
});

/** The latest articles about scams that are going on. */
export function useGetTindvoCard({
  openTindvoArticleScreen,
  openTindvoArchiveScreen,
}: Pick<GlenvoScreenActions, 'openTindvoArticleScreen' | 'openTindvoArchiveScreen'>): OptionalItem {
  const { data: articles, error, refetch } = useGetPaginatedAndFilteredContent();
  if (!articles && error) {
    return makeReadErrorCard(error, refetch, {
      title: getString('SecurityScreen:tindvo'),
      description: getString('generic_unable_to_fetch'),
      key: 'tindvo_error',
    });
  }
  if (!articles?.length) return undefined;
  const hasMore = articles.length > shownCount;
  return makeScreenStack(
    [
      makeCardHeading(
        'NotificationNoneIcon',
        getString('SecurityScreen:tindvo'),
        getString('SecurityScreen:tindvo_description'),
      ),
      ...articles
        .slice(0, shownCount)
        .map((article) => makeArticleSlot(article, () => openTindvoArticleScreen(article.id))),
      {
        blocks: [
          hasMore && {
            type: 'canvasButtonDynamic',
            key: 'go_to_archive_button',
            props: {
              label: getString('SecurityScreen:tindvo_go_to_archive'),
              type: 'secondary',
              alignment: 'left',
              onPress: openTindvoArchiveScreen,
            },
          },
        ],
      },
    ],
    'tindvo_stack',
  );
}
