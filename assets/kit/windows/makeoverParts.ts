import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { make, type Node, node, Sprite } from '@quorvane/stage';
import { localText } from '../localText';
import { frameOf, picture, sheet } from '../pictures';

const EPISODES = 3;
const PLATE = { width: 400, height: 330 };

const STATUSES = { completed: 'marks/ready', failed: 'icons/star-empty', inProgress: 'icons/clock' };

function statusIcon(): Node {
  const sprite = make(Sprite);
  const icons = Object.entries(STATUSES).map(([key, path]) => new KeySpriteFrame(key, frameOf(path)));
  return node({
    name: 'status',
    ...{ y: 20, width: 130, height: 130 },
    components: [sprite, make(IconComponent, { _iconSprite: sprite, _icons: icons })],
  });
}

/** An episode of a series: its number, how it has ended, and what so many of them pay. */
function episodePlate(index: number) {
  const title = localText('body', {
    name: 'title',
    ...{ y: 118, width: 360, height: 60 },
    label: { fontSize: 44, overflow: 'shrink', wrap: false },
  });
  const shine = node({ name: 'shine', opacity: 0, y: 20, components: [picture('particles/glint')] });
  const icon = statusIcon();
  const crystal = node({
    name: 'crystal',
    ...{ x: -46, y: -110, width: 72, height: 72 },
    components: [picture('resources/crystal')],
  });
  const amount = localText('body', {
    name: 'amount',
    ...{ x: 36, y: -110, width: 110, height: 60 },
    label: { fontSize: 44, overflow: 'shrink', wrap: false },
  });
  const plate = node({
    name: `episode${index + 1}`,
    ...{ ...PLATE, x: (index - 1) * (PLATE.width + 36) },
    components: [sheet('panels/parchment')],
    children: [title.node, shine, icon, crystal, amount.node],
  });
  return { plate, title, shine, icon, amount };
}

export const episodePlates = () => Array.from({ length: EPISODES }, (_, index) => episodePlate(index));

/** Crystals on a slowly turning light, and how many there are. */
export function crystalPrize(style: 'amount' | 'body') {
  const sheen = node({ name: 'sheen', scale: 1.7, opacity: 150, components: [picture('board/rays')] });
  const rubies = node({
    name: 'rubies',
    ...{ width: 190, height: 190 },
    components: [picture('resources/crystal')],
  });
  const counted = (name: string) =>
    localText(style, {
      name,
      ...{ x: 130, anchorX: 0, width: 260, height: 90 },
      label: { fontSize: 68, overflow: 'shrink', wrap: false, align: 'left' },
    });
  return { sheen, rubies, amount: counted('amount'), nextAmount: counted('nextAmount') };
}
