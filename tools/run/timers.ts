/** Timers of the current test file, including those that have fired. */
const started = new Set<NodeJS.Timeout>();

const noted = <Start extends typeof setTimeout | typeof setInterval>(start: Start): Start =>
  new Proxy(start, {
    apply(_, self, args) {
      const timer: NodeJS.Timeout = Reflect.apply(start, self, args);
      started.add(timer);
      return timer;
    },
  });
globalThis.setTimeout = noted(setTimeout);
globalThis.setInterval = noted(setInterval);

/** Timers that a test file has started must not fire during the next one. */
export function stopTimers(): void {
  for (const timer of started) clearTimeout(timer);
  started.clear();
}
