import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import type { AppStackParams } from '@/framework/navigation/types';
import type { Fault } from '../local/operator/phones';
import { findAccessibilityFaults } from './findAccessibilityFaults';
import { logIn, loginPages } from './logIn';
import { openScreen } from './openScreen';
import type { PhonePage } from './phonePage';

type Name = string | RegExp;
export type Play = ReturnType<typeof makePlay>;

/** What a flow does and sees in the app. */
export function makePlay(page: Page, phone: PhonePage) {
  // Screens below the one in view stay in the page.
  const onTop = (found: Locator) => found.filter({ visible: true }).last();
  const buttons = (text: Name) => {
    // A short label's accessible name also says what it is about: "Remove, My phone".
    const name =
      typeof text === 'string'
        ? new RegExp(`^${text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}(, .*)?$`, 's')
        : text;
    return page.getByRole('button', { name }).or(page.getByRole('link', { name }));
  };

  const open = async (path = '/') => void (await page.goto(path));

  return {
    page,
    /** The device around the app, as the phone page sets it. */
    phone,

    /** Opens the app, without the phone's frame, at one of its addresses. */
    open,
    /** Up to the app's tabs; opens the app if it isn't open. */
    async logIn(person?: string) {
      if (page.url() === 'about:blank') await open();
      await logIn(page, person);
    },
    /** Opens a screen that no link leads to, the way a reload of the page does. */
    openScreen: <Route extends keyof AppStackParams>(route: Route, params: AppStackParams[Route]) =>
      openScreen(page, route, params),

    /** Waits until the text shows. */
    see: (text: Name) => page.getByText(text).filter({ visible: true }).first().waitFor(),
    /** Waits until the text shows nowhere. */
    seeNoMore: (text: Name) =>
      page.getByText(text).filter({ visible: true }).first().waitFor({ state: 'detached' }),
    /** All text that shows now. */
    text: () => page.locator('body').innerText(),

    /** A button or link, by its whole name. */
    button: (name: Name) => onTop(buttons(name)),
    field: (label: Name) => onTop(page.getByRole('textbox', { name: label, exact: true })),
    /** Presses a button, link, card, row or choice, by its name or a whole text on it; twice for an impatient user. */
    press: (name: Name, times = 1) =>
      onTop(buttons(name).or(page.getByText(name, { exact: true }))).click({ clickCount: times }),
    acceptTerms: () => onTop(page.getByRole('checkbox')).click(),
    /** The stronger login that some orders ask for. */
    async confirmWithBankId() {
      await onTop(buttons('Bekreft med BankID')).click();
      await loginPages(page).getByRole('button', { name: 'Bekreft' }).click();
    },

    /**
     * Lets operations of the service fail: `fail({ getHandsets: { status: 400, once: true } })`; null mends them.
     * A read that fails only once with 503 doesn't show it: the app repeats it by itself.
     */
    async fail(faults: Record<string, Fault | null>) {
      const response = await page.request.patch('/operator/faults', { data: faults });
      assert.ok(response.ok());
    },
    /** Returns a list that collects the bodies of all changes sent to addresses with this end or pattern. */
    watchChanges(address: Name) {
      const sent: unknown[] = [];
      page.on('request', (request) => {
        const { pathname } = new URL(request.url());
        if (request.method() === 'GET' || !pathname.startsWith('/api/')) return;
        const isWatched = typeof address === 'string' ? pathname.endsWith(address) : address.test(pathname);
        if (isWatched) sent.push(request.postDataJSON());
      });
      return sent;
    },
    /** Fails on what keeps people from using the page. */
    async checkAccessibility() {
      await page.waitForLoadState('networkidle');
      assert.equal((await findAccessibilityFaults(page)).join('\n'), '');
    },
  };
}
