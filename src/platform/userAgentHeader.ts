/** Headers by which the app names itself to the operator's services. */
export const userAgentHeader = (userAgent: string): Record<string, string> => ({ 'User-Agent': userAgent });
