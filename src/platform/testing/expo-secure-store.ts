const texts = new Map<string, string>();

export const AFTER_FIRST_UNLOCK = 0;
export const getItemAsync = async (key: string) => texts.get(key) ?? null;
export const setItemAsync = async (key: string, text: string) => void texts.set(key, text);
export const deleteItemAsync = async (key: string) => void texts.delete(key);
