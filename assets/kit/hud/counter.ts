import { WindowLayoutComponent } from '@quorvane/playrig';
import {
  Button,
  type Component,
  getAsset,
  Layout,
  make,
  type Node,
  node,
  Skeleton,
  SkeletonData,
} from '@quorvane/stage';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { energyResourceInterfaceMetaComponent } from '#scripts/legacy/components/interface/counters/energyResourceInterfaceMetaComponent';
import { resourceInterfaceMetaComponent } from '#scripts/legacy/components/interface/counters/resourceInterfaceMetaComponent';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { at } from '../place';
import { slides } from './slides';

/** The size of a counter. It is higher than its pill, so that fingers hit it more easily. */
export const COUNTER = { width: 208, height: 120 };
/** The height of the row of counters at the upper edge of the screen. */
export const COUNTER_ROW = 150;

/** In which rooms and scenes, during which events and above which windows a counter is shown. */
export type CounterPlace = Parameters<typeof slides>[3];

export const comesFromAbove = (id: string, where?: CounterPlace): Component[] =>
  slides(id, 'top', (COUNTER_ROW - COUNTER.height) / 2, where);

/** One size for all: the longest amount, such as "99999", has room between the icon and the plus. */
const AMOUNT = { fontSize: 38, width: 108 };

interface CounterLook {
  /** Shows a plus: a tap leads to more of the resource. */
  hasMore?: boolean;
  where?: CounterPlace;
}

function parts(resource: ResourceName, hasMore = false) {
  const place = { x: 35 - COUNTER.width / 2, y: 4 };
  const arrival = make(Skeleton, {
    skeletonData: getAsset(SkeletonData, 'resources/ui/skeletons/arrivalAnim'),
  });
  // Inactive, so that its pictures needn't be loaded before the first coin arrives.
  const light = node({ name: 'light', ...place, active: false, components: [arrival] });
  const icon = node({
    name: 'icon',
    ...place,
    width: 80,
    height: 80,
    components: [picture(`resources/${resource}`)],
  });
  const amount = localText('body', {
    name: 'amount',
    x: hasMore ? 17 : 28,
    y: 3,
    width: AMOUNT.width,
    height: 60,
    label: { fontSize: AMOUNT.fontSize, overflow: 'shrink', wrap: false },
  });
  const plus = node({
    name: 'plus',
    x: COUNTER.width / 2 - 11,
    y: 3,
    width: 44,
    height: 44,
    active: hasMore,
    components: [picture('counters/plus')],
  });
  const pill = node({
    name: 'pill',
    width: COUNTER.width,
    height: 84,
    components: [sheet('counters/pill')],
    children: [amount.node, light, icon, plus],
  });
  return { pill, fields: { icon, arrival, amountLabel: amount.label, resourceId: resourcesEnum[resource] } };
}

/** A counter that can be tapped, and slides in and out with the rest of the interface. */
function slidingCounter(
  id: string,
  counter: resourceInterfaceMetaComponent,
  children: Node[],
  where?: CounterPlace,
): Node {
  const components = [make(Button, { transition: 'scale' }), counter, ...comesFromAbove(id, where)];
  const root = node({ name: id, ...COUNTER, components, children });
  callOnTap(root, counter, 'onClick');
  return root;
}

/** How much the player has of something. */
export function counter(id: string, resource: ResourceName, { hasMore, where }: CounterLook = {}): Node {
  const { pill, fields } = parts(resource, hasMore);
  return slidingCounter(id, make(resourceInterfaceMetaComponent, fields), [pill], where);
}

/**
 * What the player can pay with, on the upper left corner of a window's frame. Put it into the window's
 * content; `above` is the height of what the window has above the content.
 */
export function purse(resource: ResourceName, above = 0): Node {
  const { pill, fields } = parts(resource);
  const place = at({ left: -130, top: -176 - above });
  // It sticks out of the frame, where taps would close the window.
  const components = [make(resourceInterfaceMetaComponent, fields), place, make(Button)];
  return node({ name: 'purse', ...COUNTER, components, children: [pill] });
}

/** What the player can pay with, in the header of a window that fills the screen. */
export function purseRow(...children: Node[]): Node {
  const row = make(Layout, { type: 'row', spacingX: 14, resize: 'container' });
  return node({
    name: 'purse',
    anchorX: 0,
    height: COUNTER.height,
    components: [row, make(WindowLayoutComponent)],
    children,
  });
}

/** A counter that never slides away, and can't be tapped. */
export function steadyCounter(resource: ResourceName): Node {
  const { pill, fields } = parts(resource);
  // Energy comes back with time, but only its own component adds what is due.
  const Counter =
    resource === 'energy' ? energyResourceInterfaceMetaComponent : resourceInterfaceMetaComponent;
  const components = [make(Counter, fields)];
  return node({ name: resource, ...COUNTER, components, children: [pill] });
}

/** Like `counter`, with the time until the next unit comes. */
export function energyCounter(id: string, resource: ResourceName, where?: CounterPlace): Node {
  const { pill, fields } = parts(resource, true);
  const left = localText('button', { name: 'left', y: 1, label: { fontSize: 32, wrap: false } });
  const timer = node({
    name: 'timer',
    y: -54,
    width: 112,
    height: 52,
    active: false,
    components: [sheet('bubbles/tooltip')],
    children: [left.node],
  });
  const energy = make(energyResourceInterfaceMetaComponent, { ...fields, timer, timerLabel: left.label });
  return slidingCounter(id, energy, [timer, pill], where);
}
