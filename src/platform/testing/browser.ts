import { changeAppState, openLink } from './system';

export async function logInAsNora(url: string): Promise<string> {
  const body = new URLSearchParams({ person: 'nora' });
  const answer = await fetch(url, { method: 'POST', body, redirect: 'manual' });
  return answer.headers.get('location') ?? '';
}

interface Browser {
  /** Gives the link that the page sends the browser back with; nothing when the user comes back by the app's icon. */
  visitor: (url: string) => Promise<string | undefined>;
  /** The code of the error with which the browser refuses to open. */
  failure?: string;
  opened: string[];
}
export const browser: Browser = { visitor: logInAsNora, opened: [] };

export const browserModule = {
  /** Settles once the browser was asked to open, which it does some time later. */
  async openBrowserAsync(url: string) {
    const { visitor, failure, opened } = browser;
    if (failure) throw Object.assign(new Error('The browser did not open'), { code: failure });
    opened.push(url);
    setTimeout(async () => {
      changeAppState('background');
      const link = await visitor(url);
      if (link) openLink(link);
      changeAppState('active');
    }, 20);
    return { type: 'opened' };
  },
};
