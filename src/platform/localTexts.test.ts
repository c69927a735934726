import { browserStore } from './browserStore';
import { localTexts } from './localTexts';

test.each(['localStorage', 'sessionStorage'] as const)(
  'where the browser blocks %s, texts last as long as the page',
  (name) => {
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    const blocked = jest.spyOn(window, name, 'get').mockImplementation(() => {
      throw new DOMException('Access is denied for this document.', 'SecurityError');
    });
    const texts = localTexts('a:', browserStore(name));
    texts.set('b', 'c');
    expect([texts.keys(), texts.get('b')]).toEqual([['b'], 'c']);
    texts.remove('b');
    expect(texts.get('b')).toBeNull();
    blocked.mockRestore();
    warn.mockRestore();
  },
);
