// Characters that no real text contains. `resolveTexts` replaces them when an answer is sent.
const [start, middle, end, origin] = ['\uE000', '\uE001', '\uE002', '\uE003'];
const pair = new RegExp(`${start}([^${middle}]*)${middle}([^${end}]*)${end}`, 'g');

/** A text that is answered in the language of the request. */
export const both = (norwegian: string, english: string) => start + norwegian + middle + english + end;

/** An address of this server, such as "/images/devices/phone.png". */
export const local = (path: string) => origin + path;

export const resolveTexts = (text: string, language: 'NO' | 'EN', address: string) =>
  text.replace(pair, language === 'NO' ? '$1' : '$2').replaceAll(origin, address);
