import { useGetPaginatedAndFilteredContent } from '@/api-client/second';
import type { TindvoArticle } from '@/api-client/services/tindvo/types';
import { getString } from '@/core/texts/getString';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { makeSpinner } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { makeStatusAndDateRow } from '../model/makeStatusAndDateRow';

export function TindvoArticleScreen({
  params: { articleId },
  navigation,
}: ScreenProps<'TindvoArticleScreen'>) {
  const { radii } = useKvadra().theme;
  const openLink = useLinkOpener();
  const { data, error, isFetching, refetch } = useGetPaginatedAndFilteredContent(
    { id: articleId },
    { query: { enabled: !!articleId } },
  );
  const article = data?.find(({ id }) => id === articleId);

  const makeArticle = ({
    title,
    body,
    publishDate,
    articleTags,
    mainImage,
  }: TindvoArticle): ScreenSection[] => [
    {
      key: 'text',
      data: [
        { type: 'titleTextLarge', key: 'title', props: { title } },
        makeStatusAndDateRow({ publishDate, topic: articleTags?.[0] }),
        { type: 'htmlText', key: 'body', props: { html: body, linkOpener: openLink } },
      ],
    },
    {
      key: 'picture',
      data: [
        mainImage && {
          type: 'image',
          key: 'image',
          props: {
            source: mainImage,
            contentFit: 'cover',
            imageStyle: { width: '100%', aspectRatio: 16 / 9, borderRadius: radii.M },
          },
        },
      ],
    },
    {
      key: 'archive',
      data: [
        {
          type: 'linkGroupItem',
          key: 'go_to_archive',
          props: {
            text: getString('SecurityScreen:tindvo_go_to_archive'),
            icon: 'ChevronRightIcon',
            onPress: () => navigation.navigate('TindvoArchiveScreen', undefined, { pop: true }),
          },
        },
      ],
    },
  ];
  const noArticleContent = (): ContentItem =>
    isFetching
      ? makeSpinner('loading', 'large')
      : makeReadErrorCard(error, refetch, {
          title: getString('SecurityScreen:tindvo'),
          description: getString('generic_unable_to_fetch'),
        });
  return (
    <Screen
      layout="default"
      content={makeScreenContent(article ? makeArticle(article) : [{ data: [noArticleContent()] }])}
    />
  );
}
