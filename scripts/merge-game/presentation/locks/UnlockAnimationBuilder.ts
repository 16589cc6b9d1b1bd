import {
  ActivationComponent,
  DragComponent,
  type Entity,
  type PlaceRecord,
  type State,
} from '@quorvane/tesselix/engine';
import {
  AnimationData,
  FunctionAnimation,
  GameActionBuilder,
  TimerViewComponent,
} from '@quorvane/tesselix/view';
import type { EntityInfoComponent } from '../../panels/item-info/EntityInfoComponent';
import { ReduceTimerComponent } from '../../timers/ReduceTimerComponent';
import { UnlockByResourcesComponent } from '../../unlock/UnlockByResourcesComponent';
import { BubbleTimerViewComponent } from '../marks/BubbleTimerViewComponent';
import { playSound } from '../toolkit/AudioEffectsHelper';
import { itemView, markOf } from '../toolkit/itemViews';
import { showGeneratorMarks } from './generatorMarks';
import { UnlockByEntityViewComponent } from './UnlockByEntityViewComponent';
import { WebViewComponent } from './WebViewComponent';

/** Takes every sign of a lock off the item that has opened. */
export class UnlockAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _entityInfo: EntityInfoComponent | null) {
    super({});
  }

  override build(state: State<readonly Partial<PlaceRecord>[]> | null): AnimationData[][] {
    return [(state?.data ?? []).flatMap((record) => this._open(record))];
  }

  private _open({ cell, entity }: Partial<PlaceRecord>): AnimationData[] {
    if (!entity) return [];
    const panel = this._entityInfo;
    const isLookedAt = cell && panel?.isValid && panel.getCurrentEntity() === entity;
    const look = isLookedAt
      ? [new AnimationData(entity, new FunctionAnimation(() => panel.showEntityInfo(entity, cell)))]
      : [];
    const reduceTimer = entity.getEnabledComponent(ReduceTimerComponent.KEY);
    if (reduceTimer) reduceTimer.isLocked = false;
    if (!itemView(entity)) return look;
    clearLock(entity);
    return [...look, ...showGeneratorMarks(entity)];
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

function endWait(item: Entity): void {
  if (item.hasEnabledComponent(ActivationComponent.KEY)) {
    // The chest opens, and what comes out takes its place.
    item.removeComponent(DragComponent.KEY);
    playSound('openChest');
  } else if (item.hasEnabledComponent(UnlockByResourcesComponent.KEY)) {
    playSound('timerAccelerate');
  }
}
