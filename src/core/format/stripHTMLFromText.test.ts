import { stripHTMLFromText } from './stripHTMLFromText';

test.each([
  ['<p class="a>b">Fri <b>data</b></p>', 'Fri data'],
  ['Spar%20mer', 'Spar mer'],
  ['Spar 20 % <b>nå</b>', 'Spar 20 % nå'],
  ['%3Cb%3Ehei%3C/b%3E', 'hei'],
  ['A &amp; B<script>alert(1)</script>', 'A & B'],
  ['under < 5 GB', 'under < 5 GB'],
  [
    '<p>Fri data.</p>\n<p>Du får:</p><ul><li>SMS<br/>MMS</li><li>tale</li></ul>',
    'Fri data.\nDu får:\nSMS\nMMS\ntale',
  ],
])('stripHTMLFromText(%j) is "%s"', (html, expected) => {
  expect(stripHTMLFromText(html)).toBe(expected);
});
