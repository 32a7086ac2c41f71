/** Runs in the page before the app. All times are the page's own, in milliseconds since it began to load. */
export const PROBE = `
  performance.setResourceTimingBufferSize(10000);

  window.probe = {
    /** The app's calls, each with the moment at which it left. */
    calls: [],
    shows: text => document.body?.textContent.includes(text),
    isLoading: () => document.querySelector('[role=dialog] [role=progressbar]') !== null,
    /** When the last byte came of the answer to a call that left after a given moment. */
    arrivalOf: (operation, after) =>
      performance
        .getEntriesByType('resource')
        .find(({name, startTime}) => startTime >= after && new URL(name).pathname.endsWith('/' + operation))?.responseEnd,
    /** The end of the first frame in which a condition holds. */
    drawn: holds =>
      new Promise((resolve, reject) => {
        const {port1, port2} = new MessageChannel();
        port1.onmessage = () => resolve(performance.now());
        const look = () => (holds() ? port2.postMessage(0) : requestAnimationFrame(look));
        requestAnimationFrame(look);
        setTimeout(() => reject(new Error('Never drawn: ' + holds)), 60000);
      }),
  };

  const note = (url, at = performance.now()) => probe.calls.push({path: new URL(url, location.href).pathname, at});
  const {open} = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.open = function (method, url, ...rest) {
    note(url);
    return open.call(this, method, url, ...rest);
  };
  const send = fetch;
  window.fetch = (request, options) => (note(request.url ?? request), send(request, options));
`;
