import type { Page } from 'playwright-core';
import { median, type Suite } from '../suite';

const whole = { rounds: 7, frames: 40 };
const brief: typeof whole = { rounds: 1, frames: 5 };
const PAGE = '/tools/bench/pages/sprites.html';

/** 5,000 sprites in 1,000 nodes, on the stage and in bare PixiJS. */
export const drawing: Suite = {
  name: 'drawing',
  async run({ open, isBrief }) {
    const amounts = isBrief ? brief : whole;
    // Pages of their own, so that neither side's code is compiled for the other's objects.
    const stage = await open(`${PAGE}?side=stage`);
    const bare = await open(`${PAGE}?side=pixi`);
    const moving = await compare(stage, bare, 'moving', amounts);
    const still = await compare(stage, bare, 'still', amounts);
    return {
      movingStageMs: moving.stage,
      movingBareMs: moving.bare,
      movingToBare: moving.stage / moving.bare,
      stillStageMs: still.stage,
      stillBareMs: still.bare,
      stillToBare: still.stage / still.bare,
    };
  },
};

async function compare(stage: Page, bare: Page, kind: 'moving' | 'still', { rounds, frames }: typeof whole) {
  const times = { stage: [] as number[], bare: [] as number[] };
  // The first round only warms up.
  for (let round = 0; round <= rounds; round++) {
    const sides = [
      ['stage', stage],
      ['bare', bare],
    ] as const;
    for (const [side, page] of round % 2 ? sides : [...sides].reverse()) {
      await page.bringToFront();
      const time = await measure(page, kind, frames);
      if (round > 0) times[side].push(time);
    }
  }
  return { stage: median(times.stage), bare: median(times.bare) };
}

function measure(page: Page, kind: 'moving' | 'still', frames: number): Promise<number> {
  return page.evaluate(([kind, frames]) => window.measure!(kind, frames), [kind, frames] as const);
}
