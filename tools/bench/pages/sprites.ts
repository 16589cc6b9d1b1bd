import type { Contender } from './contender';

declare global {
  interface Window {
    /** Returns the milliseconds of CPU time per frame, on average over this many frames. */
    measure?: (kind: keyof Contender, frames: number) => Promise<number>;
  }
}

const canvas = document.querySelector('canvas')!;
const side = new URLSearchParams(location.search).get('side');
const { start } = side === 'stage' ? await import('./stageSprites') : await import('./pixiSprites');
const contender = await start(canvas);

window.measure = async (kind, frames) => {
  let spent = 0;
  for (let i = 0; i < frames; i++) {
    await new Promise(requestAnimationFrame);
    const began = performance.now();
    contender[kind]();
    spent += performance.now() - began;
  }
  return spent / frames;
};
