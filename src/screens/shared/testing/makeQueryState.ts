/** What a query has read just now, for a builder that takes query results. */
export const makeQueryState = <Data>(data: Data) => ({
  data,
  isPending: false,
  isSuccess: true,
  isFetching: false,
  failureCount: 0,
  dataUpdatedAt: Date.now(),
  error: null,
  failureReason: null,
  refetch: jest.fn(),
});
