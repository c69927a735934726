import { browserStore } from './browserStore';
import { localTexts } from './localTexts';

test('what a full store refuses lasts as long as the page, and takes the place of what it holds', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const texts = localTexts('a:');
  texts.set('b', 'old');
  const full = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('The quota has been exceeded.', 'QuotaExceededError');
  });
  texts.set('b', 'new');
  texts.set('c', 'new');
  expect([texts.keys(), texts.get('b'), texts.get('c')]).toEqual([['b', 'c'], 'new', 'new']);
  full.mockRestore();
  texts.set('b', 'newer');
  expect(localTexts('a:').get('b')).toBe('newer');
  texts.remove('c');
  expect(texts.get('c')).toBeNull();
  warn.mockRestore();
});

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
