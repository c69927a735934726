type StoreName = 'localStorage' | 'sessionStorage';

/** A store of the browser. There is none on a phone, nor where the browser blocks site data: just naming it throws. */
export function browserStore(name: StoreName): Storage | undefined {
  try {
    return typeof window === 'undefined' ? undefined : window[name];
  } catch (error) {
    console.warn('The browser saves nothing for this page:', error);
    return undefined;
  }
}
