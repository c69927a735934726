import { makeLoadingSection } from './makeLoadingSection';
import { makeScreenContent } from './makeScreenContent';
import { makeScreenStack } from './makeScreenStack';
import { renderComponent, renderLoadingComponent } from './renderComponent';
import {
  renderItemSeparator,
  renderScreenContent,
  renderSectionHeaderSeparator,
} from './renderScreenContent';
import type { ContentItem, ScreenSection } from './types';
import { filterScreenContent } from './useSearchScreenContent';

const none: ContentItem = { type: 'none' };
const text = (key: string, props: object = {}): ContentItem => ({
  type: 'titleText',
  key,
  props: { title: key, ...props },
});
const stack = (...slots: ContentItem[][]) =>
  makeScreenStack(
    slots.map((blocks) => ({ blocks })),
    'stack',
  );

test.each<[string, ContentItem[], string[]]>([
  ['"none" rows', [none, text('a'), none], ['a']],
  ['a stack without slots', [stack(), text('a')], ['a']],
  ['a stack of slots that hold only "none"', [stack([none], [none, none]), text('a')], ['a']],
  ['not a stack with one block left', [stack([none, text('a')])], ['stack']],
])('%s are left out', (_, data, keys) => {
  const { content } = filterScreenContent(makeScreenContent([{ type: 'blank', data }]));
  expect(content.flatMap((section) => section.data.map(({ key }) => key))).toEqual(keys);
});

test('a search keeps the rows that hold the text, and no empty section', () => {
  const content = makeScreenContent([
    { type: 'title', key: 'first', data: [text('Faktura'), text('Abonnement')] },
    { type: 'title', key: 'second', data: [text('Sikkerhet')] },
  ]);
  const found = filterScreenContent(content, 'FAKT').content;
  expect(found.map(({ key, data }) => [key, data.length])).toEqual([['first', 1]]);
});

const isDrawnAsSkeleton = (item: ContentItem, section: Partial<ScreenSection<ContentItem>>) => {
  const full: ScreenSection<ContentItem> = { type: 'blank', data: [item], ...section };
  const row = renderScreenContent({})({ item, index: 5, section: full });
  const titled = (row.props as { children: { props: { children: { type: unknown } } } }).children;
  const drawn = titled.props.children;
  const skeleton = renderLoadingComponent(item);
  return drawn.type === skeleton?.type;
};

test.each([
  [{ isLoading: true }, {}, true],
  [{ isLoading: true }, { isLoading: false }, false],
  [{ isLoading: false }, { isLoading: true }, true],
  [{ isLoading: false }, {}, false],
  [{}, { isLoading: true }, false],
])('section %j, row %j: drawn as its skeleton: %j', (section, props, expected) => {
  expect(isDrawnAsSkeleton(text('a', props), section)).toBe(expected);
});

test('nothing is drawn for "none" and for unknown kinds, loading or not', () => {
  const unknown = { type: 'toString', key: 'a', props: {} } as unknown as ContentItem;
  for (const item of [none, unknown]) {
    expect(renderComponent(item)).toBeNull();
    expect(renderLoadingComponent(item)).toBeNull();
  }
});

const button: ContentItem = { type: 'canvasButtonDynamic', key: 'b', props: { title: 'b' } } as never;
test.each<[ContentItem, ContentItem, string]>([
  [text('a'), text('b'), 'M'],
  [text('a'), button, 'L'],
  [text('a', { separatorSize: 'None' }), button, 'None'],
  [text('a', { separatorSize: 'None' }), text('b', { separatorSize: 'XL' }), 'XL'],
  [none, none, 'M'],
])('the gap between %j and %j is %s', (leadingItem, trailingItem, size) => {
  expect(renderItemSeparator({ leadingItem, trailingItem }).props).toEqual({ size });
});

test('only a title with a row under it has a gap below', () => {
  const section = (type: 'title' | 'blank'): ScreenSection<ContentItem> => ({ type, data: [] });
  const trailingItem = text('a');
  expect(renderSectionHeaderSeparator({ section: section('title'), trailingItem })?.props).toEqual({
    size: 'S',
  });
  expect(renderSectionHeaderSeparator({ section: section('title') })).toBeNull();
  expect(renderSectionHeaderSeparator({ section: section('blank'), trailingItem })).toBeNull();
});

test('the gap of a stack reaches the section and the stack around it', () => {
  expect(makeScreenStack([], 'k', { separatorSize: 'None' })).toEqual({
    type: 'stack',
    key: 'k',
    props: { slots: [], separatorSize: 'None' },
    separatorSize: 'None',
  });
  expect(makeScreenStack([], 'k')).toEqual({ type: 'stack', key: 'k', props: { slots: [] } });
});

test('a loading section holds one stack with one block', () => {
  expect(makeLoadingSection('loading')).toMatchObject([
    { key: 'loading', props: { canvas: true, slots: [{ blocks: [{ key: 'loading' }] }] } },
  ]);
});
