// A request that a test leaves unanswered still has its time limit of a minute running, and screens leave short delays.
// Jest does not call such timers off, so they would keep its worker alive and fire into an app that is torn down.
const running = new Set<ReturnType<typeof setTimeout>>();
const {clearTimeout: callOff} = globalThis;

for (const name of ['setTimeout', 'setInterval'] as const) {
  const watched = new Proxy(globalThis[name], {
    apply(start, self, args) {
      const timer = Reflect.apply(start, self, args);
      running.add(timer);
      return timer;
    },
  });
  Object.assign(globalThis, {[name]: watched});
}

afterAll(() => running.forEach(timer => callOff(timer)));

export {};
