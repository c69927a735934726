import { systemText } from './simulated-phone/systemText';
import { NativeError } from './types';

const style = (element: HTMLElement, text: string) => {
  element.style.cssText = text;
};

/** Whether a link answers the request: the one that this names itself or, if it names none, any link of the app. */
function isAnswer(link: string, { searchParams }: URL, scheme: string): boolean {
  const named = searchParams.get('redirect_uri') ?? searchParams.get('post_logout_redirect_uri');
  if (!named?.startsWith(`${scheme}://`)) return link.startsWith(`${scheme}://`);
  return link === named || link.startsWith(`${named}?`);
}

/**
 * Logs in in a frame. A browser drops a redirect from a frame to an app link, so the provider posts the link to this
 * window instead.
 */
export function openLogin(address: string, scheme: string): Promise<string> {
  const url = new URL(address, window.location.href);

  return new Promise((resolve, reject) => {
    const dialog = document.createElement('dialog');
    const frame = document.createElement('iframe');
    const cancel = document.createElement('button');
    dialog.setAttribute('aria-label', systemText('login'));
    dialog.tabIndex = -1;
    frame.title = systemText('login');
    frame.src = url.href;
    cancel.type = 'button';
    cancel.textContent = systemText('cancel');
    style(
      dialog,
      'box-sizing:border-box;width:100%;height:100%;max-width:none;max-height:none;border:0;outline:0;padding:0;background:light-dark(#f9f9fb,#000b2e)',
    );
    style(
      cancel,
      'height:48px;padding:0 16px;border:0;background:none;font:16px system-ui;color:light-dark(#1020f9,#42f0f0);cursor:pointer',
    );
    style(frame, 'display:block;width:100%;height:calc(100% - 48px);border:0');

    const { history } = window;
    // The provider's pages are in the tab's history, and the back button would lead through them. With an entry of the
    // app's own before them there is an event once they are left; without it, Safari mixes up all later entries.
    history.pushState(history.state, '');
    const entriesBefore = history.length;
    let settle = () => reject(new NativeError('1'));

    const closeDialog = () => {
      window.removeEventListener('message', receive);
      // Gives the focus back to what had it.
      dialog.close();
      dialog.remove();
    };
    /** Called once the provider's pages are left, by `leave` or with the browser's back button. */
    const finish = () => {
      window.removeEventListener('popstate', finish);
      clearTimeout(longestWait);
      closeDialog();
      settle();
    };
    let longestWait: ReturnType<typeof setTimeout>;
    const leave = () => {
      closeDialog();
      // A full history has dropped entries, so the count can be too small. 0 would reload the page.
      history.go(Math.min(-1, entriesBefore - history.length - 1));
      // There is no event if the count was too small.
      longestWait = setTimeout(finish, 500);
    };
    const receive = (event: MessageEvent<{ redirect?: unknown } | null>) => {
      if (event.source !== frame.contentWindow || event.origin !== url.origin) return;
      const redirect = event.data?.redirect;
      if (typeof redirect !== 'string' || !isAnswer(redirect, url, scheme)) return;
      settle = () => resolve(redirect);
      leave();
    };

    window.addEventListener('popstate', finish);
    window.addEventListener('message', receive);
    cancel.addEventListener('click', leave);
    dialog.addEventListener('cancel', leave);
    dialog.append(cancel, frame);
    document.body.append(dialog);
    dialog.showModal();
    // With the focus on its button, some screen readers wouldn't say that it has opened.
    dialog.focus();
  });
}
