/** For mutation hooks, which would otherwise keep the request and send it when the phone is online again. */
export const failWhileOffline = { networkMode: 'always' } as const;
