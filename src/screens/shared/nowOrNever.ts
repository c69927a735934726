/** For a mutation hook: fails at once while offline, or it would be sent when nobody waits for it any more. */
export const nowOrNever = { networkMode: 'always' } as const;
