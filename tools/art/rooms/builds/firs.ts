import type { Paint } from '#assets/rooms/art/paints';
import { path } from '../../ui/draw';
import { card, type Solid } from './kit';

/** The lower edge of the boughs: shallow curves, spikes, or fewer and deeper curves. */
export type Bough = 'soft' | 'spiky' | 'round';

/** One storey of a fir, with its lower edge at the height `y`. */
export function tier(
  y: number,
  radius: number,
  height: number,
  z: number,
  paint: Paint,
  bough: Bough,
): Solid {
  const bumps = bough === 'round' ? 5 : 6;
  const step = (2 * radius) / bumps;
  const hem = Array.from({ length: bumps }, (_, i) => {
    const from = radius - i * step;
    const low = 9 - Math.abs(i - (bumps - 1) / 2) * 4;
    if (bough === 'spiky') return `L${from - step / 2} ${low + 9}L${from - step} ${low - 5}`;
    return `Q${from - step / 2} ${low + (bough === 'round' ? 24 : 14)} ${from - step} ${low - 6}`;
  }).join('');
  const side = `Q${radius * 0.3} ${-height * 0.52} ${radius} 0`;
  return card([0, y, z], radius * 2, height, (ink) =>
    [
      path(`M0 ${-height}${side}${hem}Q${-radius * 0.3} ${-height * 0.52} 0 ${-height}Z`, {
        fill: ink.across(paint[0], paint[1], paint[2]),
      }),
      path(`M${radius} 0${hem}`, { stroke: paint[2], thick: 3, opacity: 0.5 }),
      path(
        `M${-radius * 0.86} -5Q${-radius * 0.5} ${-height * 0.2} ${-radius * 0.34} ${-height * 0.4}M${-radius * 0.14} 0Q${-radius * 0.08} ${-height * 0.3} 0 ${-height * 0.6}M${radius * 0.52} -4Q${radius * 0.34} ${-height * 0.24} ${radius * 0.2} ${-height * 0.44}`,
        { stroke: '#ffffff', thick: bough === 'soft' ? 4 : 7, opacity: bough === 'soft' ? 0.4 : 0.75 },
      ),
    ].join(''),
  );
}

/**
 * Returns places for decorations, scattered over the front of a fir that is 268 high. Smaller trees scale
 * them. Another `turn` gives other places.
 */
export const twigs = (count: number, turn: number): [x: number, y: number][] =>
  Array.from({ length: count }, (_, i) => {
    const y = 38 + (i * 172) / count;
    const wide = 84 * (1 - y / 268);
    return [Math.sin(i * 2.4 + turn) * wide, y];
  });
