import { act, fireEvent, screen, waitFor } from '@testing-library/react';

type Name = string | RegExp;

const control = ['button', 'link', 'checkbox', 'radio', 'switch', 'tab', 'menuitem']
  .map((role) => `[role=${role}]`)
  .join();

const controlsAround = (elements: Element[]) =>
  new Set(elements.map((element) => element.closest(control)).filter((found) => found !== null));

/** The control with this text or label. Asking for it by role and name takes seconds on a whole screen. */
export function controlOf(name: Name): Element {
  const byText = controlsAround(screen.queryAllByText(name));
  const [found, ...others] = byText.size ? byText : controlsAround(screen.queryAllByLabelText(name));
  if (!found || others.length)
    throw new Error(`${found ? 'Several controls have' : 'No control has'} the text ${name}`);
  return found;
}

/** Lets the effects of an event finish before the test goes on. */
const settle = () => act(async () => {});

const waitUntilEnabled = (name: Name, timeout?: number) =>
  waitFor(
    () => {
      if (isDisabled(name)) throw new Error(`The control ${name} stays disabled`);
    },
    { timeout },
  );

/** Waits until a control can be pressed and presses it, twice for an impatient user. */
export async function press(name: Name, times = 1) {
  await waitUntilEnabled(name);
  const found = controlOf(name);
  for (let time = 0; time < times; time++) fireEvent.click(found);
  await settle();
}

/** Presses a control that has to stay disabled, also when the answers to the page's reads have come. */
export async function pressDisabled(name: Name) {
  await waitFor(() => controlOf(name));
  await expect(waitUntilEnabled(name, 500)).rejects.toThrow('stays disabled');
  fireEvent.click(controlOf(name));
  await settle();
}

/** Waits for a field with this label and puts the text in place of its own. */
export async function fill(label: Name, text: string) {
  fireEvent.change(await screen.findByLabelText(label), { target: { value: text } });
  await settle();
}

export async function acceptTerms() {
  fireEvent.click(await screen.findByRole('checkbox'));
  await settle();
}

export const isDisabled = (name: Name) => controlOf(name).getAttribute('aria-disabled') === 'true';
export const isChecked = (name: Name) => controlOf(name).getAttribute('aria-checked') === 'true';
