import { make, type Node, node, ProgressBar, Sprite } from '@quorvane/stage';
import { frameOf, sheet } from './pictures';

type Paint = 'green' | 'blue' | 'yellow' | 'orange' | 'red' | 'purple' | 'pink' | 'teal';

/** Between the edge of the track and what fills it. */
export const TRACK_MARGIN = 7;
const HEIGHTS = { '': 56, '-small': 36 } as const;

/** A track that fills up from the left. */
export function bar(name: string, paint: Paint, width: number, size: keyof typeof HEIGHTS = ''): Node {
  const height = HEIGHTS[size];
  const length = width - 2 * TRACK_MARGIN;
  const filling = make(Sprite, { spriteFrame: frameOf(`bars/${paint}${size}`), type: 'sliced' });
  const fill = node({
    name: 'fill',
    x: -length / 2,
    anchorX: 0,
    width: length,
    height: height - 2 * TRACK_MARGIN,
    components: [filling],
  });
  return node({
    name,
    width,
    height,
    components: [sheet(`bars/track${size}`), make(ProgressBar, { bar: filling, totalLength: length })],
    children: [fill],
  });
}
