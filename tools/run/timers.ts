/** Of the present test file, also those that have rung. */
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

/** What a test has put off must not happen in the next one's world. */
export function stopTimers(): void {
  for (const timer of started) clearTimeout(timer);
  started.clear();
}
