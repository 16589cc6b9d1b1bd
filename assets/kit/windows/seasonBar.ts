import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { make, type Node, node, ProgressBar, Sprite } from '@quorvane/stage';
import { seasons } from '#scripts/configs/windows/emblems';
import { frameOf, picture, sheet } from '../pictures';
import { emblem } from './emblems';

const HEIGHT = 75;
const MARGIN = 8;
const SIGN = 148;

/** The progress in an event, with its emblem and colour. `looks` choose both by the emblem's name. */
export function seasonBar(width: number): { node: Node; bar: ProgressBar; looks: IconComponent[] } {
  const length = width - 2 * MARGIN;
  const filling = make(Sprite, { type: 'sliced' });
  const colour = make(IconComponent, {
    _iconSprite: filling,
    _icons: Object.entries(seasons).map(
      ([name, tone]) => new KeySpriteFrame(name, frameOf(`passes/${tone}/bar`)),
    ),
  });
  const fill = node({
    name: 'fill',
    x: -length / 2,
    anchorX: 0,
    width: length,
    height: HEIGHT - 2 * MARGIN,
    components: [filling, colour],
  });
  const bar = make(ProgressBar, { bar: filling, totalLength: length });
  const shown = emblem(SIGN * 0.76);
  const sign = node({
    name: 'sign',
    x: -width / 2 - 26,
    width: SIGN,
    height: SIGN,
    components: [picture('passes/sign')],
    children: [shown],
  });
  const root = node({
    name: 'progress',
    width,
    height: HEIGHT,
    components: [sheet('passes/track'), bar],
    children: [fill, sign],
  });
  return { node: root, bar, looks: [colour, shown.getComponent(IconComponent)!] };
}
