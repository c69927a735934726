import { noteAppearance } from '../timeInSight';
import type { DialogButton } from '../types';
import { device } from './device';
import { systemText } from './systemText';

export interface SystemDialog {
  title: string;
  message?: string;
  /** A field between message and buttons. */
  content?: HTMLElement;
  buttons?: DialogButton[];
  cancelable?: boolean;
  onDismiss?: () => void;
}

const waiting: SystemDialog[] = [];
let closeShown: (() => void) | undefined;

const colors = {
  light: { text: '#1c1c1e', back: '#fff', press: '#0057b8', danger: '#c62828' },
  dark: { text: '#f5f5f7', back: '#2c2c2e', press: '#8ab8ff', danger: '#ff8a80' },
};

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, css: string, text?: string) {
  const node = document.createElement(tag);
  node.style.cssText = css;
  if (text !== undefined) node.textContent = text;
  return node;
}

function show({ title, message, content, buttons, cancelable = false, onDismiss }: SystemDialog) {
  const color = colors[device.get().colorScheme];
  const dialog = element(
    'dialog',
    `box-sizing:border-box;width:min(320px,calc(100% - 32px));max-height:80%;overflow:auto;padding:0;border:0;outline:0;border-radius:16px;font:16px/1.4 system-ui;box-shadow:0 8px 32px #0006;color:${color.text};background:${color.back}`,
  );
  // The padding lies inside, so that a tap on the dialog itself is one on its backdrop.
  const body = element('div', 'padding:24px 24px 12px');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || message || '');
  dialog.tabIndex = -1;
  if (title) body.append(element('h2', 'margin:0 0 8px;font-size:18px', title));
  if (message) {
    const text = element('p', 'margin:0 0 8px;white-space:pre-line', message);
    text.id = 'system-dialog-message';
    dialog.setAttribute('aria-describedby', text.id);
    body.append(text);
  }
  if (content) body.append(content);

  const end = (after?: () => void) => {
    if (closeShown !== close) return;
    closeShown = undefined;
    // Gives the focus back to what had it.
    dialog.close();
    dialog.remove();
    after?.();
    showNext();
  };
  const close = () => end();

  const shown = buttons?.length ? buttons : [{ text: systemText('ok') }];
  const column = shown.length > 2;
  const row = element(
    'div',
    `display:flex;flex-direction:${column ? 'column' : 'row'};align-items:${column ? 'stretch' : 'center'};justify-content:flex-end;gap:8px;margin:8px -12px 0`,
  );
  for (const { text, style, isPreferred = style !== 'cancel', onPress } of shown) {
    const button = element(
      'button',
      `min-height:44px;padding:8px 12px;border:0;border-radius:8px;background:none;font:inherit;cursor:pointer;text-align:${column ? 'start' : 'center'};font-weight:${isPreferred ? 600 : 400};color:${style === 'destructive' ? color.danger : color.press}`,
      text,
    );
    button.type = 'button';
    button.addEventListener('click', () => end(onPress));
    row.append(button);
  }
  body.append(row);
  dialog.append(body);

  const dismiss = () => {
    if (cancelable) end(onDismiss);
  };
  dialog.addEventListener('click', (event) => {
    if (event.target === dialog) dismiss();
  });
  // Escape is the phone's back key: it leaves a dialog that can be cancelled, or presses its cancel button.
  dialog.addEventListener('cancel', (event) => {
    event.preventDefault();
    const cancel = shown.find(({ style }) => style === 'cancel');
    if (cancelable) dismiss();
    else if (cancel) end(cancel.onPress);
  });
  // A browser closes it all the same when Escape is pressed twice.
  dialog.addEventListener('close', () => {
    if (cancelable) end(onDismiss);
    else if (dialog.isConnected) dialog.showModal();
  });

  closeShown = close;
  document.body.append(dialog);
  dialog.showModal();
  // With the focus on a button, some screen readers read that alone, not the question.
  (content ?? dialog).focus();
  noteAppearance(dialog);
}

function showNext() {
  if (closeShown) return;
  const next = waiting.shift();
  if (next) show(next);
}

/** A dialog of the simulated system; one shows at a time, the others wait. */
export function openSystemDialog(dialog: SystemDialog) {
  waiting.push(dialog);
  showNext();
}

export function closeSystemDialogs() {
  waiting.length = 0;
  closeShown?.();
}
