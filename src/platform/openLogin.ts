import { systemText } from './systemText';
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
    frame.title = systemText('login');
    frame.src = url.href;
    cancel.type = 'button';
    cancel.textContent = systemText('cancel');
    style(
      dialog,
      'box-sizing:border-box;width:100%;height:100%;max-width:none;max-height:none;border:0;padding:0;background:light-dark(#f9f9fb,#000b2e)',
    );
    style(
      cancel,
      'height:48px;padding:0 16px;border:0;background:none;font:16px system-ui;color:light-dark(#1020f9,#42f0f0);cursor:pointer',
    );
    style(frame, 'display:block;width:100%;height:calc(100% - 48px);border:0');

    const entriesBefore = window.history.length;
    const end = () => {
      window.removeEventListener('message', receive);
      // Gives the focus back to what had it.
      dialog.close();
      dialog.remove();
      // The provider's pages are in the tab's history, and the back button would lead through them.
      const entries = window.history.length - entriesBefore;
      if (entries > 0) window.history.go(-entries);
    };
    const close = () => {
      end();
      reject(new NativeError('1'));
    };
    const receive = (event: MessageEvent<{ redirect?: unknown } | null>) => {
      if (event.source !== frame.contentWindow || event.origin !== url.origin) return;
      const redirect = event.data?.redirect;
      if (typeof redirect !== 'string' || !isAnswer(redirect, url, scheme)) return;
      end();
      resolve(redirect);
    };

    window.addEventListener('message', receive);
    cancel.addEventListener('click', close);
    dialog.addEventListener('cancel', close);
    dialog.append(cancel, frame);
    document.body.append(dialog);
    dialog.showModal();
  });
}
