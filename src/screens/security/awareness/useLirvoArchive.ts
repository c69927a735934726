import { useInfiniteQuery } from '@tanstack/react-query';
import { getMessages_2, useGetUserStatus } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { lirvoSource } from './lirvoMessages';

/** All messages of a number, page by page. */
export function useLirvoArchive(msisdn: string) {
  const { data: status } = useGetUserStatus(getPrefixForMsisdn(msisdn));
  const archive = useInfiniteQuery({
    queryKey: ['archivedLirvoMessages', msisdn],
    initialPageParam: 0,
    queryFn: ({ pageParam, signal }) =>
      getMessages_2(
        { ...lirvoSource, page: pageParam, sizePerPage: 10, read: true, msisdn },
        undefined,
        signal,
      ),
    getNextPageParam: (last, pages) =>
      last.length && pages.flat().length !== status?.totalMessages ? pages.length : undefined,
  });
  const { hasNextPage, isFetching, isFetchNextPageError, fetchNextPage } = archive;
  return {
    messages: archive.data?.pages.flat() ?? [],
    answer: archive,
    isLoadingMore: archive.isFetchingNextPage,
    hasFailedToLoadMore: isFetchNextPageError,
    loadMore: () => void fetchNextPage(),
    onEndReached: () => {
      if (hasNextPage && !isFetching && !isFetchNextPageError) void fetchNextPage();
    },
  };
}
