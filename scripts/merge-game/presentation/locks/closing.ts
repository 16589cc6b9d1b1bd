// Animations of items that are locked and unlocked.

import {
  ActivationComponent,
  DragComponent,
  type Entity,
  type PlaceRecord,
  type State,
  TimerComponent,
} from '@quorvane/tesselix/engine';
import {
  AnimationData,
  FunctionAnimation,
  GameActionBuilder,
  LockAnimationCreator,
  type LockedEntity,
  TimerViewComponent,
} from '@quorvane/tesselix/view';
import type { EntityInfoComponent } from '../../panels/item-info/EntityInfoComponent';
import { ReduceTimerComponent } from '../../timers/ReduceTimerComponent';
import { UnlockByResourcesComponent } from '../../unlock/UnlockByResourcesSystem';
import { BubbleTimerViewComponent } from '../marks/bubble';
import { hideGeneratorMarks, showGeneratorMarks } from '../marks/generators';
import { UnlockByEntityViewComponent } from '../marks/waiting';
import { WebViewComponent } from '../marks/web';
import { itemView, markOf } from '../toolkit/itemViews';
import { playSound } from '../toolkit/sounds';

/** Closes a bubble around the item. The board doesn't wait for it. */
export class BubbleLockAnimationCreator extends LockAnimationCreator {
  override create({ lockType, entity, entityView }: LockedEntity): AnimationData[] {
    const view = entityView.getDecorator(lockType)?.getComponent(BubbleTimerViewComponent);
    return view ? [new AnimationData(entity, new FunctionAnimation(() => void view.show()))] : [];
  }
}

/** Shows an item being locked until others are brought to it. */
export class ByEntityLockAnimationCreator extends LockAnimationCreator {
  override create({ entity, entityView }: LockedEntity): AnimationData[] {
    entityView.getDecorator('lockByEntity')?.getComponent(UnlockByEntityViewComponent)?.show();
    return hideGeneratorMarks(entity);
  }
}

/** Shows an item being locked for a time. */
export class TimerLockAnimationCreator extends LockAnimationCreator {
  override create({ entity, entityView }: LockedEntity): AnimationData[] {
    const bar = entityView.getDecorator('timer')?.getComponent(TimerViewComponent);
    // The board doesn't wait for the timer, which may take hours.
    const start = (): void => void bar?.startTimer(entity.getComponent(TimerComponent.KEY));
    const started = bar ? [new AnimationData(entity, new FunctionAnimation(start))] : [];
    return [...started, ...hideGeneratorMarks(entity)];
  }
}

/**
 * Hides the marks of the lock on an item that has been unlocked. Items that were `broken` or needed fuel keep
 * theirs, because they leave the board at once.
 */
export class UnlockAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _entityInfo: EntityInfoComponent | null) {
    super();
  }

  override build(state: State<readonly Partial<PlaceRecord>[]> | null): AnimationData[][] {
    return [(state?.data ?? []).flatMap((record) => this._open(record))];
  }

  private _open({ cell, entity }: Partial<PlaceRecord>): AnimationData[] {
    if (!entity) return [];
    const panel = this._entityInfo;
    const isSelected = cell && panel?.isValid && panel.getCurrentEntity() === entity;
    const panelUpdate = isSelected
      ? [new AnimationData(entity, new FunctionAnimation(() => panel.showEntityInfo(entity, cell)))]
      : [];
    const reduceTimer = entity.getEnabledComponent(ReduceTimerComponent.KEY);
    // The next wait can be shortened again.
    if (reduceTimer) reduceTimer.isLocked = false;
    if (!itemView(entity)) return panelUpdate;
    clearLock(entity);
    return [...panelUpdate, ...showGeneratorMarks(entity)];
  }
}

function clearLock(item: Entity): void {
  for (const name of ['bubble', 'bubbleAd']) {
    const bubble = markOf(item, name, BubbleTimerViewComponent);
    if (bubble?.node.active) bubble.stopTimer();
  }
  const timer = markOf(item, 'timer', TimerViewComponent);
  if (timer?.node.active) {
    timer.stopTimer();
    endWait(item);
  }
  const web = markOf(item, 'web', WebViewComponent);
  if (web?.node.active) {
    web.hide();
    playSound('removeWeb');
  }
  const hint = markOf(item, 'lockByEntity', UnlockByEntityViewComponent);
  if (hint?.node.active) hint.hide();
}

/** Plays the sound for a wait that is over: of a chest, or of another item that has a price for ending it. */
function endWait(item: Entity): void {
  if (item.hasEnabledComponent(ActivationComponent.KEY)) {
    // The open chest is another item, which takes the place of this one. The player must not go on dragging
    // the closed chest.
    item.removeComponent(DragComponent.KEY);
    playSound('openChest');
  } else if (item.hasEnabledComponent(UnlockByResourcesComponent.KEY)) {
    playSound('timerAccelerate');
  }
}
