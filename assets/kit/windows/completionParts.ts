import { getAsset, instantiateFrom, Layout, make, type Node, node, Prefab } from '@quorvane/stage';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { RewardsSetComponent } from '#scripts/meta/components/RewardsSetComponent';
import { GiftRow } from '../GiftRow';
import { GIFT } from '../gift';
import { localText } from '../localText';
import { MostWidthComponent } from '../MostWidthComponent';
import { picture } from '../pictures';
import { onLowerEdge, WIDE } from './awardsParts';
import { emblem } from './emblems';

/** Two lines without paper below them. */
export const celebratingWords = () =>
  localText('amount', {
    name: 'message',
    width: 1040,
    height: 140,
    label: { fontSize: 56, overflow: 'shrink' },
  });

/** What a page is about, shining, and two lines below it. */
export function celebrated(size = 290) {
  // The pictures have a margin.
  const shown = emblem(size * 1.15);
  const rays = node({ name: 'rays', scale: 2.7, opacity: 120, components: [picture('board/rays')] });
  const stage = node({ name: 'stage', width: size, height: size, children: [rays, shown] });
  return { stage, emblem: shown, message: celebratingWords() };
}

/** Gifts that can fly to where the player keeps them. Their place shows with them. */
export function celebratedGifts() {
  const row = instantiateFrom('resources/prefabs/interface/rewards');
  row.height = GIFT.size;
  row.attach(make(MostWidthComponent, { width: 1060 })).attach(make(GiftRow));
  const rewards = row.getComponent(RewardsSetComponent)!;
  rewards._rewardPrefab = getAsset(Prefab, 'resources/prefabs/interface/gift-icon');
  rewards.setSpacingX(GIFT.step - GIFT.size);
  const place = node({ name: 'gifts', width: 900, height: GIFT.size, active: false, children: [row] });
  return { place, row };
}

/** Between the ribbon and the buttons, whatever is in it. */
export const storyOf = (...parts: Node[]): Node =>
  node({
    name: 'story',
    y: 16,
    width: 1040,
    components: [make(Layout, { type: 'column', resize: 'container', spacingY: 10 })],
    children: parts,
  });

interface Way {
  node: Node;
  control: ExtendedButtonControlComponent | null;
}

/** The ways on, side by side. Those that a window hasn't got take no room. */
export function waysOn<Name extends string>(
  words: Readonly<Record<Name, readonly [style: string, label: string]>>,
): { row: Node; ways: Record<Name, Way> } {
  const ways = Object.entries<readonly [string, string]>(words).map(([name, [style, label]]) => {
    const button = instantiateFrom('resources/prefabs/interface/button-large');
    const control = button.getComponent(ExtendedButtonControlComponent);
    button.name = name;
    control?.initialize({ style, label, width: style === 'green' ? WIDE : undefined });
    return [name, { node: button, control }] as const;
  });
  const row = node({
    name: 'buttons',
    height: 168,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 40 }), onLowerEdge()],
    children: ways.map(([, way]) => way.node),
  });
  return { row, ways: Object.fromEntries(ways) as Record<Name, Way> };
}
