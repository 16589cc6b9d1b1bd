import type { Paint } from '#assets/rooms/art/paints';
import { disc, path } from '../../ui/draw';
import { card, type Solid } from './kit';

const rubber: Paint = ['#7b6a7c', '#4a3f52', '#332a3b'];

/** A wheel seen from its side. Rims differ in their `spokes`. */
export const wheel = (
  [x, y, z]: readonly [x: number, y: number, z: number],
  radius: number,
  rim: Paint,
  spokes = 0,
  tyre: Paint = rubber,
): Solid =>
  card([x, y, z], radius * 2, radius * 2, (ink) => {
    const spoke = Array.from({ length: spokes }, (_, i) => {
      const angle = (i * 2 * Math.PI) / spokes - Math.PI / 2;
      return `M0 ${-radius}l${Math.round(Math.cos(angle) * radius * 0.58)} ${Math.round(Math.sin(angle) * radius * 0.58)}`;
    });
    return [
      disc(0, -radius, radius, { fill: ink.down(tyre[0], tyre[1], tyre[2]) }),
      disc(0, -radius, radius * 0.66, { fill: tyre[2] }),
      disc(0, -radius, radius * 0.6, { fill: ink.down(rim[0], rim[1], rim[2]) }),
      spokes > 0 ? path(spoke.join(''), { stroke: rim[2], thick: radius * 0.1 }) : '',
      disc(0, -radius, radius * 0.17, { fill: rim[0], stroke: rim[2], thick: radius * 0.06 }),
    ].join('');
  });
