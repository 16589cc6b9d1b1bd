// While a booster or fuel is dragged, everything that it can't act on is dimmed.

import type { BackdropManager } from '@quorvane/playrig';
import { ease, fadeTo, type Node, reportRejection } from '@quorvane/stage';
import type { World } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { MergeBoosterBlackoutAnimationDataComponent } from '../drag/dimming';
import type { EntityInfoComponent } from '../panels/item-info/EntityInfoComponent';
import { itemNode, motionOf } from './toolkit/itemViews';

export interface BlackoutOptions {
  world: World;
  /** Seconds. */
  duration?: number;
  backdropManager: Pick<BackdropManager, 'show' | 'hide' | 'highlight' | 'unhighlight'>;
  entityInfo: EntityInfoComponent;
}

/** Identifies the latest blackout of each backdrop, to tell whether a new one has begun since. */
const shown = new WeakMap<object, symbol>();

const markShown = (backdrop: object): void => void shown.set(backdrop, Symbol('blackout'));
const shownNow = (backdrop: object): symbol | undefined => shown.get(backdrop);

const setHintShows = busy.switch(GameFlags.BOOSTER_HINT_SHOWS);

/** What each item was last asked to fade to. */
const goals = new WeakMap<Node, number>();

/** Fades all items that the dragged one can't act on to `opacity`. The board doesn't wait for it. */
function fadeOthers({ world, duration = 0.2 }: BlackoutOptions, opacity: number): AnimationData[][] {
  const data = world.getComponentByClass(MergeBoosterBlackoutAnimationDataComponent);
  const nodes = (data?.blackoutEntities ?? []).flatMap((item) => itemNode(item) ?? []);
  for (const node of nodes) goals.set(node, opacity);
  // A quick drop may fade first, before the start of its own drag.
  const fade = (): void => {
    for (const node of nodes) motionOf(node, ease(fadeTo(duration, goals.get(node)!), 'sineOut')).run();
  };
  return [[new AnimationData(null, new FunctionAnimation(fade))]];
}

export interface ShowBlackoutOptions extends BlackoutOptions {
  /** Nodes that stay bright. */
  highlight: readonly Node[];
}

const FADED_OPACITY = 80;

/** Dims everything that the dragged item can't act on. */
export class MergeBoosterShowBlackoutAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: ShowBlackoutOptions) {
    super();
  }

  override build(): AnimationData[][] {
    const { backdropManager, highlight, entityInfo } = this._options;
    markShown(backdropManager);
    reportRejection(backdropManager.show());
    for (const node of highlight) backdropManager.highlight(node);
    entityInfo.pinHelpBubble(true);
    setHintShows(true);
    return fadeOthers(this._options, FADED_OPACITY);
  }
}

export interface HideBlackoutOptions extends BlackoutOptions {
  unhighlight: readonly Node[];
}

const OPAQUE = 255;

/** Ends the blackout when the dragged item is dropped. */
export class MergeBoosterHideBlackoutAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: HideBlackoutOptions) {
    super();
  }

  override build(): AnimationData[][] {
    reportRejection(this._lighten());
    return fadeOthers(this._options, OPAQUE);
  }

  private async _lighten(): Promise<void> {
    const { backdropManager, unhighlight, entityInfo } = this._options;
    const ended = shownNow(backdropManager);
    await backdropManager.hide();
    // The player may already be dragging the next booster, whose blackout needs all this.
    if (shownNow(backdropManager) !== ended) return;
    for (const node of unhighlight) if (node.isValid) backdropManager.unhighlight(node);
    setHintShows(false);
    if (entityInfo.isValid) entityInfo.pinHelpBubble(false);
  }
}
