import { HTMLText, LoadingHTMLText } from '@/design-system/components/HTMLText';
import type { Example } from '../types';

const html = `<h3>Vilkår</h3><p>Jeg godtar <a href="https://example.no/vilkar">vilkårene</a> for
<b>Mobil</b> &amp; <i>bredbånd</i>.</p><ul><li>Ingen binding</li><li>Fri bruk i EU/EØS</li></ul>
<script>alert(1)</script>`;

export const examples: Example[] = [
  { name: 'links, lists', draw: () => <HTMLText html={html} linkOpener={() => undefined} /> },
  { name: 'cut after two lines', draw: () => <HTMLText html={html} textProps={{ numberOfLines: 2 }} /> },
  { name: 'Loading', draw: () => <LoadingHTMLText /> },
];
