/** A browser names itself and complains about any other name. */
export const userAgentHeader = (_: string): Record<string, string> => ({});
