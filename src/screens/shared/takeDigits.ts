/** What a code field keeps of a typed or pasted text: the digits among its first characters. */
export const takeDigits = (text: string, length: number): string => text.slice(0, length).replace(/\D/g, '');
