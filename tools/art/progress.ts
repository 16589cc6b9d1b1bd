/** One line that counts up on a screen; a line every few seconds in a log. It says how long it will still take. */
export function openProgress(what: string, total: number) {
  const live = process.stdout.isTTY;
  let done = 0;
  const start = Date.now();
  let shown = start;
  const write = () => {
    const left = Math.ceil(((Date.now() - start) * (total - done)) / done / 1000);
    const text = `Drawing ${what}: ${done} of ${total}, about ${left} s left`;
    process.stdout.write(live ? `\r${text}  ` : `${text}\n`);
  };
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
