import type { Page } from 'playwright-core';

export const loginButton = (page: Page) => page.getByRole('button', { name: /^(Logg inn|Log in)$/ });

/** The identity provider's pages, which the app shows in a frame. */
export const loginPages = (page: Page) => page.frameLocator('dialog iframe');

/** From the login screen to the app's tabs. */
export async function logIn(page: Page, person = 'Nora Fjellvikås') {
  await loginButton(page).click();
  await loginPages(page).getByText(person).click();
  await seeTabs(page);
}

export async function logOut(page: Page) {
  await page.getByRole('button', { name: 'Innstillinger' }).click();
  await page.getByRole('button', { name: 'Logg ut' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Logg ut' }).click();
}

/** A new customer is offered a tour a moment after the front page is there; until answered, it covers the page. */
export const declineTour = (page: Page) => page.getByRole('button', { name: 'Kanskje senere' }).click();

export const seeTabs = (page: Page) => page.getByRole('tablist').waitFor();
