import { instantiateFrom, Layout, make, type Node, node } from '@quorvane/stage';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { localText } from '../localText';
import { picture, sheet } from '../pictures';
import { emblem } from './emblems';

/** The middle of the buttons below it all. */
export const WAYS_ON = -424;

/** Two lines without paper below them. */
export const celebratingWords = () =>
  localText('amount', {
    name: 'message',
    width: 1260,
    height: 116,
    label: { fontSize: 48, overflow: 'shrink' },
  });

/** What a page is about, shining, and two lines below it. */
export function celebrated(size = 290) {
  // The pictures have a margin.
  const shown = emblem(size * 1.15);
  const rays = node({ name: 'rays', scale: 2.7, opacity: 120, components: [picture('board/rays')] });
  const stage = node({ name: 'stage', width: size, height: size, children: [rays, shown] });
  return { stage, emblem: shown, message: celebratingWords() };
}

/** Rewards on parchment, which can fly to where the player keeps them. It shows with them. */
export function rewardsOnPaper() {
  const row = instantiateFrom('resources/prefabs/interface/rewards');
  const paper = node({
    name: 'rewardsPaper',
    width: 900,
    height: 206,
    active: false,
    components: [sheet('panels/parchment')],
    children: [row],
  });
  return { paper, row };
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
    control?.initialize({ style, label });
    return [name, { node: button, control }] as const;
  });
  const row = node({
    name: 'buttons',
    height: 168,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 40 })],
    children: ways.map(([, way]) => way.node),
  });
  return { row, ways: Object.fromEntries(ways) as Record<Name, Way> };
}
