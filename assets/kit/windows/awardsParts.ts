import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { Layout, make, type Node, node, Skeleton, Sprite } from '@quorvane/stage';
import { emblems, type SeasonTone, seasons } from '#scripts/configs/windows/emblems';
import { localText } from '../localText';
import { frameOf, picture, sheet } from '../pictures';
import { seasonRibbons } from '../seasonRibbon';
import { firework } from './firework';

/** Words on a wide ribbon, which comes into sight with a bounce. */
export function awardsBanner(key: string, y: number) {
  const words = localText('title', {
    name: 'words',
    key,
    y: 13,
    width: 820,
    height: 110,
    label: { fontSize: 84, overflow: 'shrink', wrap: false },
  });
  const banner = node({
    name: 'header',
    y,
    width: 1020,
    height: 176,
    opacity: 0,
    scale: 0.6,
    components: [sheet('ribbons/pink')],
    children: [words.node],
  });
  return { node: banner, label: words.label };
}

/** A ribbon in the colours of the event whose emblem is its key. */
export function eventBanner() {
  const banner = awardsBanner('', 424);
  Object.assign(banner.node, { opacity: 255, scale: 1 });
  const tones: Partial<Record<string, SeasonTone>> = seasons;
  const ribbon = make(IconComponent, {
    _iconSprite: banner.node.getComponent(Sprite),
    _icons: emblems.map((name) => new KeySpriteFrame(name, frameOf(seasonRibbons[tones[name] ?? 'pink']))),
  });
  banner.node.attach(ribbon);
  return { ...banner, ribbon };
}

/** A row on parchment, and the words above it. */
export function awardsRewards(y: number) {
  const row = node({
    name: 'rewards',
    y,
    height: 180,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 56 })],
  });
  const paper = node({
    name: 'paper',
    y,
    width: 900,
    height: 230,
    components: [sheet('panels/parchment')],
  });
  const words = localText('amount', {
    name: 'caption',
    key: 'yourRewards',
    y: y + 148,
    width: 800,
    height: 80,
    label: { fontSize: 50, overflow: 'shrink', wrap: false },
  });
  return { row, paper, words: words.node };
}

/** Turns slowly behind what is celebrated. */
export const awardsRays = (y: number): Node =>
  node({ name: 'rays', y, scale: 3, opacity: 120, components: [picture('board/rays')] });

export function awardsFireworks(): { nodes: Node[]; skeletons: Skeleton[] } {
  const places = [
    [-640, 330],
    [640, 360],
    [700, -60],
    [-600, -40],
  ] as const;
  const nodes = places.map(([x, y], index) =>
    node({ name: `firework${index}`, x, y, active: false, components: [firework(index)] }),
  );
  return { nodes, skeletons: nodes.map((each) => each.getComponent(Skeleton)!) };
}
