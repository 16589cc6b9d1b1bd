import type { Skeleton } from '@quorvane/stage';
import { skeletonOf } from '../skeletonOf';

const SPARKS = 14;
const REACH = 210;
const SECONDS = 1.1;
const KINDS = ['star', 'heart', 'glint'] as const;

/** A burst of sparks. `index` chooses their shape. */
export function firework(index: number): Skeleton {
  const frame = `ui/particles/${KINDS[index % KINDS.length]}`;
  const sparks = Array.from({ length: SPARKS }, (_, spark) => {
    const angle = (2 * Math.PI * spark) / SPARKS;
    const distance = REACH * (spark % 2 ? 1 : 0.62);
    return { name: `spark${spark}`, x: distance * Math.cos(angle), y: distance * Math.sin(angle) };
  });
  const byName = <T>(value: (spark: (typeof sparks)[number]) => T) =>
    Object.fromEntries(sparks.map((spark) => [spark.name, value(spark)]));
  return skeletonOf({
    bones: sparks.map(({ name }) => ({ name })),
    slots: sparks.map(({ name }) => ({ name, bone: name, picture: 'spark', opacity: 0 })),
    skins: { default: byName(() => ({ spark: { frame } })) },
    animations: {
      animation: {
        length: SECONDS,
        bones: byName(({ x, y }) => ({
          x: [
            [0, 0],
            [0.5, x, 'cubicOut'],
            [SECONDS, 1.06 * x],
          ],
          y: [
            [0, 0],
            [0.5, y, 'cubicOut'],
            [SECONDS, y - 60, 'sineIn'],
          ],
        })),
        slots: byName(() => ({
          opacity: [
            [0, 255],
            [0.6, 255],
            [SECONDS, 0],
          ],
        })),
      },
    },
  });
}
