import { type Component, type EasingName, stopTweens, tween, type Widget } from '@quorvane/stage';

export const SIDES = ['left', 'top', 'right', 'bottom'] as const;
export type Side = (typeof SIDES)[number];
export type Offsets = Partial<Record<Side, number>>;

export interface Slide {
  /** A component of the item that moves. */
  item: Component;
  /** Without one only the opacity changes. */
  widget: Widget | null;
  /** Offsets are hundredths of the parent's size. */
  percentage: boolean;
  to: Offsets;
  /** Sides that don't slide: they jump before the others set off, or after they have arrived. */
  before?: Offsets;
  after?: Offsets;
  opacity: number;
  seconds: number;
  easing: EasingName;
  fade: { seconds: number; easing: EasingName };
}

function place(widget: Widget, offsets: Offsets, percentage: boolean): void {
  for (const [side, offset] of Object.entries(offsets) as [Side, number][]) {
    widget[`${side}InPercent`] = percentage;
    widget[side] = percentage ? offset / 100 : offset;
  }
}

function stop({ item, widget }: Slide): void {
  if (widget) stopTweens(widget);
  stopTweens(item.node);
}

export function jump(move: Slide): void {
  const { item, widget, percentage, to, before, after, opacity } = move;
  stop(move);
  if (widget) place(widget, { ...before, ...to, ...after }, percentage);
  widget?.refresh();
  item.node.opacity = opacity;
}

/** Resolves when its time is over or the item is gone, even if the motion is stopped. */
export async function slide(move: Slide): Promise<void> {
  const { item, widget, percentage, to, before = {}, after, opacity, seconds, easing, fade } = move;
  stop(move);
  tween(item.node).to(fade.seconds, { opacity }, { easing: fade.easing }).start();
  if (widget) {
    // A side that had no offset so far has nowhere to start from.
    const unsetSides = Object.entries(to).filter(([side]) => widget[side as Side] === null);
    place(widget, { ...before, ...Object.fromEntries(unsetSides) }, percentage);
    const unit = percentage ? 100 : 1;
    const ends = Object.fromEntries(Object.entries(to).map(([side, offset]) => [side, offset / unit]));
    tween(widget)
      .to(seconds, ends as Offsets, { easing })
      .start();
  }
  await tween(item).delay(Math.max(seconds, fade.seconds)).start().finished;
  if (!widget?.isValid) return;
  if (after) place(widget, after, percentage);
  widget.refresh();
}
