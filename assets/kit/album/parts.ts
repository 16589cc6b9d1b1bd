import { ButtonControlComponent } from '@quorvane/playrig';
import {
  Button,
  type Component,
  getAsset,
  make,
  type Node,
  type NodeFields,
  node,
  Skeleton,
  SkeletonData,
  Sprite,
  SpriteFrame,
} from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { cursorPointer } from '#scripts/legacy/components/view/cursorPointer';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { NodeAnalyticsComponent } from '#scripts/meta/components/NodeAnalyticsComponent';
import { TimerWindowLayoutComponent } from '#scripts/meta/windows/common/TimerWindowLayoutComponent';
import { localText } from '../localText';
import { picture, sheet } from '../pictures';

const BUNDLE = 'event-collection-game/ui';

/** A picture of the card seasons by its short address, such as "card/front". */
export const albumPicture = (path: string, fields: Partial<Sprite> = {}): Sprite =>
  make(Sprite, { spriteFrame: getAsset(SpriteFrame, `${BUNDLE}/${path}`), ...fields });

/** A picture whose borders keep their size when it is stretched. */
export const albumSheet = (path: string): Sprite => albumPicture(path, { type: 'sliced' });

export const albumSkeleton = (name: string, defaultAnimation = ''): Skeleton =>
  make(Skeleton, {
    skeletonData: getAsset(SkeletonData, `${BUNDLE}/skeletons/${name}`),
    defaultAnimation,
  });

interface Words extends Omit<NodeFields, 'color'> {
  key?: TextKey;
  size: number;
  wrap?: boolean;
}

const words =
  (style: 'body' | 'amount') =>
  ({ size: fontSize, wrap = false, ...fields }: Words) =>
    localText(style, { ...fields, label: { fontSize, wrap, overflow: 'shrink' } });

/** For text on paper: brown. */
export const onPaper = words('body');
/** For text on colours and pictures: cream with an outline. */
export const onColour = words('amount');

/** Returns the components of a button whose taps are reported to analytics. */
export const touchable = (): Component[] => [
  make(Button, { transition: 'scale' }),
  make(cursorPointer),
  make(NodeAnalyticsComponent),
];

/** A button for a window's `controls`. The window's configuration names the event that a tap sends. */
export function control(fields: NodeFields): Node {
  const [touched, ...others] = touchable();
  const { components = [], ...place } = fields;
  const component = make(ButtonControlComponent, { _button: touched as Button });
  return node({ ...place, components: [...components, touched!, ...others, component] });
}

export function albumTimer(): Node {
  const left = onPaper({ name: 'left', x: 24, y: 2, width: 180, height: 56, size: 38 });
  const timer = make(CountdownTimerComponent, { _label: left.label, _hideWhenOver: true });
  const clock = node({ name: 'clock', x: -92, scale: 0.62, components: [picture('icons/clock')] });
  return node({
    name: 'timer',
    width: 264,
    height: 76,
    components: [sheet('counters/pill'), timer, make(TimerWindowLayoutComponent, { _timer: timer })],
    children: [clock, left.node],
  });
}
