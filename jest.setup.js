const { TextDecoder, TextEncoder } = require('node:util');

Object.assign(globalThis, { TextDecoder, TextEncoder });

// Node's own keeps the test run from ending.
if (typeof window === 'undefined') delete globalThis.BroadcastChannel;

if (typeof window !== 'undefined') {
  window.matchMedia ??= (media) => ({
    media,
    matches: false,
    addEventListener() {},
    removeEventListener() {},
    addListener() {},
    removeListener() {},
  });
  window.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
  window.IntersectionObserver ??= window.ResizeObserver;
  HTMLDialogElement.prototype.showModal ??= function showModal() {
    this.open = true;
  };
  window.BroadcastChannel ??= class {
    postMessage() {}
    addEventListener() {}
    removeEventListener() {}
    close() {}
  };
}
