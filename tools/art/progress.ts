/** Milliseconds until the remaining time can be estimated, and between the lines of a log. */
const ESTIMATE_DELAY = 5000;

const timeOf = (milliseconds: number): string =>
  milliseconds < 100_000 ? `${Math.ceil(milliseconds / 1000)} s` : `${Math.round(milliseconds / 60_000)} min`;

/**
 * Shows progress in one line that counts up on a screen, or in a line every few seconds in a log. The
 * remaining time follows from the sizes, as large things take longer than small ones.
 */
export function openProgress(what: string, sizes: readonly number[]) {
  const live = process.stdout.isTTY;
  const start = Date.now();
  const whole = sizes.reduce((sum, size) => sum + size, 0);
  let [done, doneSize, shownAt] = [0, 0, start];
  const write = () => {
    const elapsed = Date.now() - start;
    const remaining = (elapsed * (whole - doneSize)) / doneSize;
    const estimate = elapsed > ESTIMATE_DELAY ? `, about ${timeOf(remaining)} left` : '';
    const text = `Drawing ${what}: ${done} of ${sizes.length}${estimate}`;
    // The spaces cover the end of the former text, which can be longer.
    process.stdout.write(live ? `\r${text}  ` : `${text}\n`);
  };
  return {
    step(size: number) {
      done++;
      doneSize += size;
      if (Date.now() - shownAt < (live ? 100 : ESTIMATE_DELAY)) return;
      shownAt = Date.now();
      write();
    },
    end() {
      if (live && sizes.length > 0) {
        write();
        process.stdout.write('\n');
      }
    },
  };
}
