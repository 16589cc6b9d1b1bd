import { ContentWindowLayoutComponent, KeyNode } from '@quorvane/playrig';
import { color, LabelOutline, make, type Node, node } from '@quorvane/stage';
import { sheet } from './pictures';
import { at } from './place';
import { text } from './texts';

/** The ribbons, and the outline of the letters on them. */
const RIBBONS = {
  red: ['windows/wood/header', '#701a22'],
  blue: ['windows/woodSmall/header', '#0e466f'],
  green: ['windows/woodAdaptive/header', '#28590d'],
  orange: ['ribbons/orange', '#7b360b'],
} as const;

/** A folded ribbon with a title. Long titles get smaller letters. */
export function ribbon(paint: keyof typeof RIBBONS, width: number): Node {
  const [picture, edge] = RIBBONS[paint];
  const title = text('title', {
    name: 'title',
    y: 13,
    width: width - 220,
    height: 96,
    label: { overflow: 'shrink', wrap: false },
  });
  title.getComponent(LabelOutline)!.color = color(edge);
  return node({
    name: 'header',
    width,
    height: 160,
    components: [
      sheet(picture),
      at({ horizontalCenter: 0 }),
      make(ContentWindowLayoutComponent, { _parts: [new KeyNode('title', title)] }),
    ],
    children: [title],
  });
}
