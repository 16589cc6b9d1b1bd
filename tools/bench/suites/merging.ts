import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { bundleForNode } from '#tools/run/bundleForNode';
import type { timeMerges } from '../boards/timeMerges';
import { median, type Suite } from '../suite';

const FRAME_MS = 1000 / 60;

/** Merges on a full board, without a screen. `mergeToFrame` is the part of a frame that a merge takes. */
export const merging: Suite = {
  name: 'merging',
  async run({ isBrief }) {
    mkdirSync('.cache', { recursive: true });
    const folder = mkdtempSync(join('.cache', 'merging-'));
    try {
      // Bundled in the same way as the page.
      const board: { timeMerges: typeof timeMerges } = await import(
        await bundleForNode('tools/bench/boards/timeMerges.ts', folder)
      );
      const times = await board.timeMerges(isBrief ? { warmUp: 0, merges: 3 } : { warmUp: 200, merges: 600 });
      const sum = times.reduce((total, time) => total + time, 0);
      return { mergesPerSecond: (1000 * times.length) / sum, mergeToFrame: median(times) / FRAME_MS };
    } finally {
      rmSync(folder, { recursive: true });
    }
  },
};
