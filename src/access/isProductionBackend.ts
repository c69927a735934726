/** Takes the id of the chosen backend. Without a choice it is production. */
export const isProductionBackend = (id?: string): boolean => !id || id.toLowerCase().includes('prod');
