/** jsdom lacks what every browser has. */
const { TextDecoder, TextEncoder } = require('node:util');

class ResizeObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
}

Object.assign(globalThis, { TextDecoder, TextEncoder, ResizeObserver });

if (globalThis.XMLHttpRequest) {
  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (...body) {
    // jsdom lets the timer of a lost request run on, and Jest then has to kill the process that ran the test.
    this.addEventListener('error', () => {
      this.timeout = 0;
    });
    return send.apply(this, body);
  };
}

if (globalThis.HTMLDialogElement) {
  Object.assign(HTMLDialogElement.prototype, {
    showModal() {
      this.open = true;
    },
    close() {
      this.open = false;
    },
  });
}
