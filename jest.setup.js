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
  HTMLDialogElement.prototype.close ??= function close() {
    this.open = false;
  };
  window.BroadcastChannel ??= class {
    postMessage() {}
    addEventListener() {}
    removeEventListener() {}
    close() {}
  };
}

// What a query tells reaches its component within the act() that asked for it, however busy the machine.
require('@tanstack/react-query').notifyManager.setScheduler(queueMicrotask);
