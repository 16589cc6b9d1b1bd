import { make, type Node, node, ProgressBar, Sprite } from '@quorvane/stage';
import { frameOf, sheet } from './pictures';

type Paint = 'green' | 'blue' | 'yellow' | 'orange' | 'purple' | 'pink' | 'teal';
type SmallPaint = `${'green' | 'yellow' | 'purple' | 'pink'}-small`;

/** Between the edge of the track and what fills it. */
export const TRACK_MARGIN = 7;

/** A track that fills up from the left. */
export function bar(name: string, paint: Paint | SmallPaint, width: number): Node {
  const [size, height] = paint.endsWith('-small') ? ['-small', 36] : ['', 56];
  const length = width - 2 * TRACK_MARGIN;
  const filling = make(Sprite, { spriteFrame: frameOf(`bars/${paint}`), type: 'sliced' });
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
