import type { BackdropManager } from '@quorvane/playrig';
import { ease, fadeTo } from '@quorvane/stage';
import type { World } from '@quorvane/tesselix/engine';
import { AnimationData, DummyAnimation, GroupAnimation } from '@quorvane/tesselix/view';
import { busy } from '../../../common/busy';
import { GameFlags } from '../../../common/GameFlags';
import { MergeBoosterBlackoutAnimationDataComponent } from '../../boosters/MergeBoosterBlackoutAnimationDataComponent';
import type { EntityInfoComponent } from '../../panels/item-info/EntityInfoComponent';
import { itemNode } from '../toolkit/itemViews';
import { motionOf } from '../toolkit/motionOf';

export interface BlackoutOptions {
  world: World;
  /** Seconds. */
  duration?: number;
  backdropManager: Pick<BackdropManager, 'show' | 'hide' | 'highlight' | 'unhighlight'>;
  entityInfo: EntityInfoComponent;
}

/** Whether the present blackout, if any, came after a look at this. */
const shown = new WeakMap<object, symbol>();

export const markShown = (backdrop: object): void => void shown.set(backdrop, Symbol('blackout'));
export const shownNow = (backdrop: object): symbol | undefined => shown.get(backdrop);

export const setHintShows = busy.switch(GameFlags.BOOSTER_HINT_SHOWS);

/** Fades all items that the dragged one has nothing to do with. Nobody waits for it. */
export function fadeOthers({ world, duration = 0.2 }: BlackoutOptions, opacity: number): AnimationData[][] {
  const data = world.getComponentByClass(MergeBoosterBlackoutAnimationDataComponent);
  const fades = (data?.blackoutEntities ?? []).flatMap((item) => {
    const node = itemNode(item);
    return node ? motionOf(node, ease(fadeTo(duration, opacity), 'sineOut')) : [];
  });
  return [[new AnimationData(null, new GroupAnimation([new DummyAnimation(), ...fades], true))]];
}
