import { useInfiniteQuery } from '@tanstack/react-query';
import { getMessages_2, useGetUserStatus } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { mayBeInNextAnswer } from '@/screens/shared/queryState';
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
  const messages = archive.data?.pages.flat();
  // The first message may be newer than an earlier visit.
  const isUnknown = !messages?.length && (!!archive.error || mayBeInNextAnswer(archive));
  return {
    messages: isUnknown ? undefined : messages,
    // Whoever asks for another try sees that it is being made.
    error: isFetching ? null : archive.error,
    isLoadingMore: archive.isFetchingNextPage,
    hasFailedToLoadMore: isFetchNextPageError,
    loadMore: () => void fetchNextPage(),
    onEndReached: () => {
      if (hasNextPage && !isFetching && !isFetchNextPageError) void fetchNextPage();
    },
    refetch: archive.refetch,
  };
}
