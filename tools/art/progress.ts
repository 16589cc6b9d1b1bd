/** One line that counts up on a screen; a line every few seconds in a log. */
export function openProgress(what: string, total: number) {
  const live = process.stdout.isTTY;
  let done = 0;
  let shown = Date.now();
  const write = () =>
    process.stdout.write(`${live ? '\r' : ''}Drawing ${what}: ${done} of ${total}${live ? '' : '\n'}`);
  return {
    step() {
      done++;
      if (Date.now() - shown < (live ? 100 : 4000)) return;
      shown = Date.now();
      write();
    },
    end() {
      if (live && total) {
        write();
        process.stdout.write('\n');
      }
    },
  };
}
