import assert from 'node:assert/strict';
import type { RouteName } from '@/framework/navigation/types';
import { findAccessibilityFaults } from './findAccessibilityFaults';
import { findLayoutFaults } from './findLayoutFaults';
import { flow } from './flow';
import { findFaultyTexts, watchScreens } from './screenState';
import { openVisited, visits } from './screenVisits';

/** A flow may take 90 s, also on a busy machine. */
const mostOfFlow = 8;

const all = Object.keys(visits) as RouteName[];
for (const person of new Set(all.map((name) => visits[name][0]))) {
  const names = all.filter((name) => visits[name][0] === person);
  for (let first = 0; first < names.length; first += mostOfFlow)
    flow(`every screen: ${person}, from ${names[first]}`, async (play) => {
      const { logIn, page, phone } = play;
      const faults: string[] = [];
      let current: string = 'login';
      const note = (fault: unknown) => faults.push(`${current}: ${fault}`);
      page.on('pageerror', note);
      await logIn(person);
      const seeWholeScreen = watchScreens(page);
      const sums: Record<string, number[]> = {};
      const openEach = async (look: string, findFaults: (name: RouteName) => Promise<void>) => {
        for (const name of names.slice(first, first + mostOfFlow)) {
          current = `${name}${look}`;
          try {
            const a = Date.now();
            await openVisited(play, name);
            const b = Date.now();
            await seeWholeScreen();
            const c = Date.now();
            await findFaults(name);
            sums[look] = (sums[look] ?? [0, 0, 0]).map((n, i) => n + [b - a, c - b, Date.now() - c][i]!);
          } catch (error) {
            note(error);
          }
        }
      };
      const t0 = Date.now();
      await openEach('', async (name) => {
        if (name !== 'ContentNotFoundScreen') (await findFaultyTexts(page)).forEach(note);
        (await findAccessibilityFaults(page)).forEach(note);
      });
      const t1 = Date.now();
      await phone.set({ colorScheme: 'dark', fontScale: 2, language: 'en' });
      // The app asks for the system's language when it starts.
      await page.reload();
      await openEach(', large, dark and in English', async () => {
        (await findLayoutFaults(page)).forEach(note);
        (await findAccessibilityFaults(page, 'look')).forEach(note);
      });
      console.log('TIMES', t1 - t0, Date.now() - t1, JSON.stringify(sums));
      assert.equal(faults.join('\n'), '');
    });
}
