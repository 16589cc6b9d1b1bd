import { median, type Suite } from '../suite';

const FRAME_MS = 1000 / 60;

/** Merges on a full 7 × 9 board, without a screen. */
export const merging: Suite = {
  name: 'merging',
  async run({ load, isBrief }) {
    const { timeMerges } = await load<typeof import('../boards/timeMerges')>(
      '/tools/bench/boards/timeMerges.ts',
    );
    const times = await timeMerges(isBrief ? { warmUp: 0, merges: 3 } : { warmUp: 200, merges: 600 });
    const sum = times.reduce((total, time) => total + time, 0);
    return { mergesPerSecond: (1000 * times.length) / sum, passToFrame: median(times) / FRAME_MS };
  },
};
