import { device } from './device';

const isOffline = () => device.get().network === 'offline';

/** Without a network the app's requests fail as on a phone; its own code is on the device and still loads. */
export function failRequestsWhileOffline() {
  const send = XMLHttpRequest.prototype.send;
  XMLHttpRequest.prototype.send = function (this: XMLHttpRequest, body) {
    if (isOffline()) setTimeout(() => this.dispatchEvent(new ProgressEvent('error')));
    else send.call(this, body);
  };
  if (!window.fetch) return;
  const fetchOnline = window.fetch;
  window.fetch = (input, init) =>
    isOffline() ? Promise.reject(new TypeError('Failed to fetch')) : fetchOnline(input, init);
}
