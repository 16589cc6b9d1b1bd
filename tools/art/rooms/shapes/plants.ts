import type { PlantTone } from '#assets/rooms/art/look';
import { disc, group, type Ink, oval, path, round } from '../../ui/draw';
import { dice, times } from './scatter';

const dab = (x: number, y: number, size: number, turn: number, fill: string, opacity = 1) =>
  path('M0 0Q5 -6 0 -14Q-5 -6 0 0Z', {
    fill,
    opacity,
    move: `translate(${round(x)} ${round(y)}) rotate(${round(turn)}) scale(${round(size)})`,
  });

/**
 * A cloud of leaves around a middle: dark below, sunlit from the upper left. `flat` is its height as a share
 * of its width.
 */
export function foliage(x: number, y: number, radius: number, tone: PlantTone, seed = 1, flat = 0.86) {
  const { next, between } = dice(seed);
  const blobs = times(9, (i) => {
    const angle = (i / 9) * Math.PI * 2 + between(-0.2, 0.2);
    const away = radius * between(0.5, 0.66);
    return {
      x: x + Math.cos(angle) * away,
      y: y + Math.sin(angle) * away * flat,
      r: radius * between(0.34, 0.48),
    };
  });
  const ring = (dx: number, dy: number, scale: number, fill: string) => [
    oval(round(x + dx), round(y + dy), round(radius * 0.72 * scale), round(radius * 0.66 * flat * scale), {
      fill,
    }),
    ...blobs.map((blob) => disc(round(blob.x + dx), round(blob.y + dy), round(blob.r * scale), { fill })),
  ];
  const leaves = times(Math.round(radius * 1.1), () => {
    const angle = next() * Math.PI * 2;
    const away = Math.sqrt(next()) * radius * 0.98;
    const px = x + Math.cos(angle) * away;
    const py = y + Math.sin(angle) * away * flat;
    const light = (x - px) / radius + (y - py) / radius + between(-0.5, 0.5);
    const fill = light > 0.45 ? tone.light : light > -0.35 ? tone.base : tone.deep;
    return dab(px, py, between(0.7, 1.35), between(-70, 70), fill, 0.9);
  });
  return [
    ...ring(0, radius * 0.08, 1.02, tone.deep),
    ...ring(-radius * 0.04, -radius * 0.05, 0.9, tone.base),
    ...ring(-radius * 0.16, -radius * 0.22, 0.56, tone.light).map((shape) => group({ opacity: 0.55 }, shape)),
    ...leaves,
  ].join('');
}

export function blossom(x: number, y: number, size: number, petal: string, heart = '#ffe27a', count = 5) {
  const petalAt = (i: number) => {
    const angle = (i / count) * Math.PI * 2 - Math.PI / 2;
    return disc(
      round(x + Math.cos(angle) * size * 0.62),
      round(y + Math.sin(angle) * size * 0.62),
      round(size * 0.48),
      {
        fill: petal,
      },
    );
  };
  return [
    ...times(count, petalAt),
    disc(round(x - size * 0.2), round(y - size * 0.5), round(size * 0.2), { fill: '#fff', opacity: 0.5 }),
    disc(x, y, round(size * 0.36), { fill: heart }),
  ].join('');
}

/** A bloom of many petals, seen from the side. */
export function rose(x: number, y: number, size: number, petal: string) {
  return [
    disc(x, y, size, { fill: petal }),
    disc(round(x - size * 0.25), round(y - size * 0.25), round(size * 0.62), { fill: '#fff', opacity: 0.28 }),
    path(
      `M${round(x - size * 0.5)} ${y}Q${x} ${round(y - size * 0.9)} ${round(x + size * 0.5)} ${y}Q${x} ${round(y + size * 0.7)} ${round(x - size * 0.2)} ${round(y - size * 0.1)}`,
      { stroke: '#7a1f3c', thick: round(size * 0.13), opacity: 0.45 },
    ),
  ].join('');
}

/** Blades from one root. */
export function tuft(x: number, y: number, height: number, colours: readonly string[], seed = 1, count = 7) {
  const { between, one } = dice(seed);
  return times(count, (i) => {
    const lean = (i / (count - 1) - 0.5) * height * 1.1 + between(-4, 4);
    const top = y - height * between(0.65, 1);
    const foot = x + (i / (count - 1) - 0.5) * height * 0.35;
    return path(
      `M${round(foot - 3)} ${y}Q${round(foot)} ${round((y + top) / 2)} ${round(x + lean)} ${round(top)}Q${round(foot + 5)} ${round((y + top) / 2)} ${round(foot + 4)} ${y}Z`,
      { fill: one(colours) },
    );
  }).join('');
}

/** A low round shrub that stands on its `y`. */
export const bush = (x: number, y: number, size: number, tone: PlantTone, seed = 1) =>
  foliage(x, y - size * 0.62, size, tone, seed, 0.74);

export function trunk(
  ink: Ink,
  x: number,
  y: number,
  height: number,
  width: number,
  bark: readonly [string, string],
) {
  const w = width / 2;
  return [
    path(
      `M${x - w * 1.7} ${y}Q${x - w * 0.8} ${y - height * 0.16} ${x - w * 0.8} ${y - height * 0.5}L${x - w * 0.62} ${y - height}H${x + w * 0.62}L${x + w * 0.8} ${y - height * 0.5}Q${x + w * 0.8} ${y - height * 0.16} ${x + w * 1.8} ${y}Q${x} ${y + w * 0.5} ${x - w * 1.7} ${y}Z`,
      { fill: ink.across(...bark) },
    ),
    path(
      `M${x - w * 0.2} ${y - height * 0.12}V${y - height * 0.7}M${x + w * 0.3} ${y - height * 0.25}V${y - height * 0.85}`,
      {
        stroke: '#3d2213',
        thick: 3,
        opacity: 0.28,
      },
    ),
  ].join('');
}
