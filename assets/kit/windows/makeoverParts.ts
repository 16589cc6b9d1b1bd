import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { Layout, make, type Node, node, Sprite } from '@quorvane/stage';
import { localText } from '../localText';
import { frameOf, picture, sheet } from '../pictures';

const EPISODES = 3;
const PLATE = { width: 400, height: 220 };

const STATUSES = { completed: 'marks/ready', failed: 'marks/missed', inProgress: 'icons/clock' };

function statusIcon(): Node {
  const sprite = make(Sprite);
  const icons = Object.entries(STATUSES).map(([key, path]) => new KeySpriteFrame(key, frameOf(path)));
  return node({
    name: 'status',
    y: -28,
    width: 130,
    height: 130,
    components: [sprite, make(IconComponent, { _iconSprite: sprite, _icons: icons })],
  });
}

/** The style of letters: `amount` on the scenery behind a celebration, `body` on a window's paper. */
type Letters = 'amount' | 'body';

/** The payment for `count` finished episodes, whichever they are. */
function payment(count: number, letters: Letters) {
  const icon = (path: string, size: number) =>
    node({ name: path, width: size, height: size, components: [picture(path)] });
  const amount = localText(letters, { name: 'amount', label: { fontSize: 44, wrap: false } });
  const ticks = Array.from({ length: count }, () => icon('marks/ready', 48));
  const row = node({
    name: 'payment',
    y: -PLATE.height / 2 - 64,
    height: 80,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 4 })],
    children: [...ticks, icon('resources/crystal', 64), amount.node],
  });
  return { row, amount };
}

/**
 * An episode of a series, with its number and result. Below is the payment for that many finished episodes.
 */
function episodePlate(index: number, letters: Letters) {
  const title = localText('body', {
    name: 'title',
    y: 62,
    width: 360,
    height: 60,
    label: { fontSize: 44, overflow: 'shrink', wrap: false },
  });
  const shine = node({ name: 'shine', opacity: 0, y: -28, components: [picture('particles/glint')] });
  const icon = statusIcon();
  const { row, amount } = payment(index + 1, letters);
  const plate = node({
    name: `episode${index + 1}`,
    ...PLATE,
    x: (index - 1) * (PLATE.width + 36),
    components: [sheet('panels/parchment')],
    children: [title.node, shine, icon, row],
  });
  return { plate, title, shine, icon, amount };
}

export const episodePlates = (letters: Letters) =>
  Array.from({ length: EPISODES }, (_, index) => episodePlate(index, letters));

/**
 * Crystals, also called rubies, on a light that the window turns, and how many there are. When the number
 * rises, `nextAmount` shows the new one and moves into the place of `amount`.
 */
export function crystalPrize(letters: Letters) {
  const sheen = node({ name: 'sheen', scale: 1.7, opacity: 150, components: [picture('board/rays')] });
  const rubies = node({
    name: 'rubies',
    width: 190,
    height: 190,
    components: [picture('resources/crystal')],
  });
  const counted = (name: string) =>
    localText(letters, {
      name,
      x: 130,
      anchorX: 0,
      width: 260,
      height: 90,
      label: { fontSize: 68, overflow: 'shrink', wrap: false, align: 'left' },
    });
  return { sheen, rubies, amount: counted('amount'), nextAmount: counted('nextAmount') };
}
