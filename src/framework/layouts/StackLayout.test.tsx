import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { makeScreenStack } from '../content/makeScreenStack';
import { renderComponent, renderLoadingComponent } from '../content/renderComponent';
import type { ContentItem, StackItem } from '../content/types';

const pressed: string[] = [];
const press = (name: string) => () => pressed.push(name);
beforeEach(() => pressed.splice(0));

const text = (title: string, props = {}): ContentItem => ({
  type: 'titleText',
  key: title,
  props: { title, ...props },
});
const show = (item: StackItem, isLoading = false) =>
  render(<KvadraProvider>{(isLoading ? renderLoadingComponent : renderComponent)(item)}</KvadraProvider>);

const card = makeScreenStack(
  [
    { blocks: [text('Abonnement', { isInteractive: true })] },
    { blocks: [text('Faktura')], onPress: press('slot') },
    { blocks: [text('Ordre')], onDismissSlot: press('dismiss slot') },
    { blocks: [{ type: 'none' }], onPress: press('never') },
  ],
  'card',
  { onPress: press('card'), onDismiss: press('dismiss') },
);

test('each press reaches what it is meant for, also through an interactive block', async () => {
  show(card);
  await userEvent.click(screen.getByText('Abonnement'));
  await userEvent.click(screen.getByText('Faktura'));
  for (const cross of screen.getAllByRole('button', { name: /^Close, / })) await userEvent.click(cross);
  await userEvent.click(screen.getByText('Ordre'));
  expect(pressed).toEqual(['card', 'slot', 'dismiss', 'dismiss slot', 'card']);
});

test('while it loads there is nothing to read and nothing to dismiss', () => {
  show(card, true);
  expect(screen.queryByText('Abonnement')).toBeNull();
  expect(screen.queryByRole('button', { name: /^Close, / })).toBeNull();
});

test('a block decides for itself whether it loads', () => {
  const blocks = [{ ...text('Klar'), isLoading: false } as ContentItem, text('Venter')];
  show(makeScreenStack([{ blocks }], 'card'), true);
  expect(screen.getByText('Klar')).toBeTruthy();
  expect(screen.queryByText('Venter')).toBeNull();
});

test('a card whose slot is a link is one', () => {
  const slots = [{ accessibilityRole: 'link' as const, blocks: [text('Appen')] }];
  show(makeScreenStack(slots, 'card', { onPress: press('card') }));
  expect(screen.getByRole('link', { name: 'Appen' })).toBeTruthy();
});

test('a slot tells what a press does, beside the name that shows', () => {
  const slots = [{ onPress: press('slot'), accessibilityHint: 'Fjern', blocks: [text('Hytta')] }];
  show(makeScreenStack(slots, 'card'));
  expect(screen.getByRole('button', { name: 'Hytta' }).getAttribute('aria-description')).toBe('Fjern');
});

test('a card whose first slot is empty can still be dismissed', async () => {
  const slots = [{ blocks: [{ type: 'none' } as const] }, { blocks: [text('Ordre')] }];
  show(makeScreenStack(slots, 'card', { onDismiss: press('dismiss') }));
  await userEvent.click(screen.getByRole('button', { name: /^Close, / }));
  expect(pressed).toEqual(['dismiss']);
});

test('a field keeps the focus when the slot above it fills', () => {
  const field: ContentItem = { type: 'textField', key: 'field', props: { label: 'Navn' } };
  const form = (blocks: ContentItem[]) => (
    <KvadraProvider>
      {renderComponent(makeScreenStack([{ blocks }, { blocks: [field] }], 'form'))}
    </KvadraProvider>
  );
  const { rerender } = render(form([]));
  const input = screen.getByRole('textbox');
  act(() => input.focus());
  rerender(form([text('Sjekk navnet')]));
  expect(document.activeElement).toBe(input);
});
