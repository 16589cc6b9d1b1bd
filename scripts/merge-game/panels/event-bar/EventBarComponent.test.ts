import { Button, make, node, ScrollView } from '@quorvane/stage';
import type { RewardResource } from '@quorvane/tesselix/view';
import { beforeEach, expect, test } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { openPanels, type Panels } from '../panels.fixture';
import { EventBarComponent } from './EventBarComponent';
import { EventBarElementComponent } from './EventBarElementComponent';
import { EventBarScrollAnimationCreator } from './EventBarScrollAnimationCreator';

const WIDGET = 200;
let panels: Panels;
beforeEach(async () => {
  panels = await openPanels();
});

/** A bar that shows two widgets at a time. */
function openBar(priorities: Record<string, number>) {
  const widgets = Object.entries(priorities).map(([key, startPriority], index) => {
    const element = make(EventBarElementComponent, { startPriority });
    // The key normally comes from an interface component that is found by name; here only the key matters.
    Object.defineProperty(element, 'key', { value: key });
    const size = { width: WIDGET, height: 100, x: (index + 0.5) * WIDGET };
    return node({ name: key, ...size, components: [element, new Button()] });
  });
  const content = node({ width: WIDGET * widgets.length, height: 100, anchorX: 0, children: widgets });
  const view = node({ width: 2 * WIDGET, height: 100, anchorX: 0, children: [content] });
  const scroll = make(ScrollView, { content, horizontal: true, vertical: false });
  const row = node({ width: 2 * WIDGET, height: 100, anchorX: 0, components: [scroll], children: [view] });
  const _elements = widgets.map((widget) => widget.getComponent(EventBarElementComponent)!);
  const bar = panels.add(
    make(EventBarComponent, { _elements, _scroll: scroll, _view: view, _content: content }),
    row,
  );
  const find = (key: string) => widgets.find(({ name }) => name === key)!;
  return { bar, scroll, content, find, order: () => content.children.map(({ name }) => name) };
}

test('widgets are sorted by priority; an accented one comes first until it is reset', async () => {
  const { bar, order } = openBar({ pass: 1, dash: 5, party: 1 });
  expect(order()).toEqual(['dash', 'pass', 'party']);
  await bar.accentElement('party');
  await bar.accentElement('pass');
  expect(order()).toEqual(['pass', 'party', 'dash']);
  await bar.resetElement('party');
  expect(order()).toEqual(['pass', 'dash', 'party']);
});

test('the bar scrolls to a widget and says when it is there', async () => {
  const { bar, scroll } = openBar({ a: 4, b: 3, c: 2, d: 1 });
  let isThere = false;
  const arrival = bar.scrollTo('c').then(() => {
    isThere = true;
  });
  await panels.stage.play(0.2);
  expect(isThere).toBe(false);
  await panels.stage.play(0.1);
  await arrival;
  expect(scroll.scrolled.x).toBe(2 * WIDGET);
  // Scrolling to a visible or a missing widget takes no time.
  await Promise.all([bar.scrollTo('c'), bar.scrollTo('nobody')]);
});

test('without events the bar takes no room, and opens again with the first one', () => {
  const { bar, find } = openBar({ a: 1, b: 2 });
  expect([bar.node.width, bar.node.height]).toEqual([2 * WIDGET, 100]);
  for (const key of ['a', 'b']) find(key).active = false;
  // The bar looks at its widgets once a second.
  panels.stage.advance(1.2);
  expect([bar.node.width, bar.node.height]).toEqual([0, 0]);
  find('b').active = true;
  panels.stage.advance(1.2);
  expect([bar.node.width, bar.node.height]).toEqual([2 * WIDGET, 100]);
});

test('dragging the bar presses no widget, and the next touch can press one', () => {
  const { find } = openBar({ a: 4, b: 3, c: 2, d: 1 });
  const button = find('b').getComponent(Button)!;
  const finger = panels.stage.touch(find('b')).move({ x: 1000, y: 540 });
  // The next move must not enable the button again.
  finger.move({ x: 900, y: 540 });
  expect(button.interactable).toBe(false);
  finger.release();
  panels.stage.touch(find('d'));
  expect(button.interactable).toBe(true);
});

test('the bar scrolls to the widget that event points are about to fly to', async () => {
  const { bar, scroll } = openBar({ a: 4, b: 3, c: 2, halloweenInfo: 1 });
  const resource = { type: resourcesEnum.halloweenPoint, amount: 1, source: null } satisfies RewardResource;
  const flight = new EventBarScrollAnimationCreator(bar).create({ resources: [resource] }).run();
  await panels.stage.play(0.3);
  await flight;
  expect(scroll.scrolled.x).toBe(2 * WIDGET);
});
