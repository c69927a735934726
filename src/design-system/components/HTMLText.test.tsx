import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { KvadraProvider } from '../theme/KvadraProvider';
import { HTMLText } from './HTMLText';
import { parseRichText } from './parseRichText';

test.each([
  ['a  <b>b</b>\n c', 'a b c'],
  ['<p>a</p>\n<p>b</p>', 'a\n\nb'],
  ['a<br>b<br/><br/>c<br>', 'a\nb\n\nc'],
  ['<ul><li>a</li><li> b</li></ul>c', '• a\n• b\nc'],
  ['<ol><li>a</li><li><p>b</p></li></ol>', '1. a\n\n2. b'],
  ['<section>a</section><dl><dt>b</dt><dd>c</dd></dl>', 'a\nb\nc'],
  ['<table><tr><th>a</th><td>b</td></tr><tr><td>c</td>\n<td>d</td></tr></table>', 'a b\nc d'],
  ['&lt;b&gt; &amp; R&oslash;d', '<b> & Rød'],
  ['a<script>alert("<b>")</script><img src=x onerror=alert(1)><marquee>b</marquee>', 'ab'],
  ['<b>not closed', 'not closed'],
  ['a < 5:\n- b\n\nc', 'a < 5:\n- b\n\nc'],
  ['', ''],
])('%j reads %j', (html, text) => {
  expect(
    parseRichText(html)
      .map((run) => run.text)
      .join(''),
  ).toBe(text);
});

test('links go to the given handler, and never run code', async () => {
  const linkOpener = jest.fn();
  const html = `<a href="https://a.example/?b=1&amp;c=2">terms</a> <a href="java&#10;script:alert(1)">bad</a>`;
  render(
    <KvadraProvider>
      <HTMLText html={html} linkOpener={linkOpener} />
    </KvadraProvider>,
  );
  expect(screen.getAllByRole('link')).toHaveLength(1);
  await userEvent.click(screen.getByRole('link', { name: 'terms' }));
  expect(linkOpener.mock.calls).toEqual([['https://a.example/?b=1&c=2']]);
});

test('the key that presses a link presses nothing in the dialog that opens', async () => {
  const press = jest.fn();
  const linkOpener = jest.fn(() => screen.getByRole('button').focus());
  render(
    <KvadraProvider>
      <HTMLText html={'<a href="tel:05000">05000</a>'} linkOpener={linkOpener} />
      <button type="button" onClick={press} />
    </KvadraProvider>,
  );
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  expect(linkOpener).toHaveBeenCalledTimes(1);
  expect(press).not.toHaveBeenCalled();
});
