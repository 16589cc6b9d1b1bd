import { Button, color, LabelOutline, make, type Node, node } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { HeaderWindowLayoutComponent } from '#scripts/meta/windows/common/HeaderWindowLayoutComponent';
import { localText } from '../localText';
import { sheet } from '../pictures';
import { at } from '../place';

/** The ribbons, and the outline of the letters on them. */
const RIBBONS = {
  red: ['windows/wood/header', '#701a22'],
  blue: ['windows/woodSmall/header', '#0e466f'],
  green: ['windows/woodAdaptive/header', '#28590d'],
  orange: ['ribbons/orange', '#7b360b'],
} as const;

/** A folded ribbon with a title. Long titles get smaller letters. */
export function ribbon(
  paint: keyof typeof RIBBONS,
  width: number,
): { node: Node; title: LocalisedLabel | null } {
  const [picture, edge] = RIBBONS[paint];
  const title = localText('title', {
    name: 'title',
    y: 13,
    width: width - 220,
    height: 96,
    label: { overflow: 'shrink', wrap: false },
  });
  title.node.getComponent(LabelOutline)!.color = color(edge);
  const root = node({
    name: 'header',
    width,
    height: 160,
    components: [sheet(picture), at({ horizontalCenter: 0 })],
    children: [title.node],
  });
  return { node: root, title: title.label };
}

/** A ribbon as the header of a window, which fills in the title. */
export function gameHeader(...look: Parameters<typeof ribbon>): Node {
  const { node: header, title } = ribbon(...look);
  // The ribbon sticks out of the frame, where taps would close the window.
  return header.attach(make(Button)).attach(make(HeaderWindowLayoutComponent, { _title: title }));
}
