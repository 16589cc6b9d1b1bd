import {
  type Effect,
  EffectFactory,
  type Entity,
  LockComponent,
  PipelineProcessSystem,
  type StateKey,
  type SystemKey,
  TimerComponent,
  type World,
} from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { type BoosterRequest, type EffectData, MergeBoosterComponent } from './MergeBoosterComponent';

export interface BoosterEffect {
  /** The type of the boosters that have this effect. */
  name: string;
  class: new (data: EffectData) => Effect;
}

const ACCELERATOR = 'accelerator';
/** Locks that open by themselves when their time is up. */
const TIMED_LOCKS = ['timer', 'lockByChargeSpend', 'delayTimer'];
/** Types of lines on which an accelerator works at any level. */
const TIMED_LINES = ['generator', 'chest'];

/** Decides what a booster may act on, and starts its effect. */
export class MergeBoosterSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<MergeBoosterSystem> = Symbol('MergeBoosterSystem.KEY');
  static readonly STATE_DO_BOOSTER: StateKey<BoosterRequest> = Symbol('MergeBoosterSystem.STATE_DO_BOOSTER');
  /** A booster was used; tutorials wait for it. */
  static readonly STATE_BOOSTER: StateKey<BoosterRequest> = Symbol('MergeBoosterSystem.STATE_BOOSTER');
  /** The items in `MergeBoosterBlackoutAnimationDataComponent` have to be dimmed. */
  static readonly STATE_SHOW_BLACKOUT: StateKey<null[]> = Symbol('MergeBoosterSystem.STATE_SHOW_BLACKOUT');
  /** The dimmed items have to look normal again. */
  static readonly STATE_HIDE_BLACKOUT: StateKey<null[]> = Symbol('MergeBoosterSystem.STATE_HIDE_BLACKOUT');

  private readonly _effectFactory: EffectFactory;

  constructor(
    private readonly _world: World,
    effects: readonly BoosterEffect[] = [],
  ) {
    super();
    this._effectFactory = new EffectFactory(
      Object.fromEntries(effects.map((effect) => [effect.name, { class: effect.class }])),
    );
  }

  /** Whether the booster may act on the target. */
  canMerge(boosterEntity: Entity, targetEntity: Entity): boolean {
    const booster = boosterEntity.getEnabledComponent(MergeBoosterComponent.KEY);
    if (!booster || targetEntity.hasEnabledComponent(MergeBoosterComponent.KEY)) return false;
    const isAccelerator = booster.type === ACCELERATOR;
    const lock = targetEntity.getEnabledComponent(LockComponent.KEY);
    if (lock && !(isAccelerator && TIMED_LOCKS.includes(lock.type))) return false;
    if (!this._isAccepted(booster, targetEntity.type)) return false;
    const timer = targetEntity.getEnabledComponent(TimerComponent.KEY);
    return !isAccelerator || Boolean(lock && timer && !timer.isExpired);
  }

  override process(): boolean {
    const request = this._world.getState(MergeBoosterSystem.STATE_DO_BOOSTER)?.data;
    const mergeBoosterComponent = request?.entityA.getEnabledComponent(MergeBoosterComponent.KEY);
    if (!request || !mergeBoosterComponent) return false;
    const { cellA, entityA, cellB, entityB } = request;
    const data: EffectData = { mergeBoosterComponent, cellA, entityA, cellB, entityB };
    this._effectFactory.create(mergeBoosterComponent.type, data).apply(this._world);
    this._world.setState(MergeBoosterSystem.STATE_BOOSTER, request);
    return true;
  }

  private _isAccepted({ type, targetTypesData }: MergeBoosterComponent, itemType: string): boolean {
    const mergeHelper = service('mergeHelper');
    const definition = mergeHelper.getMergeItemConfig(itemType);
    const level = definition?.level;
    if (!definition || definition['ignoreBooster'] || !Number.isInteger(level)) return false;
    const lineTypeId = mergeHelper.getMergeItemLineType(definition.entityLine ?? '');
    const lineType = lineTypeId && String(config.merge.types[lineTypeId]);
    if (!lineType) return false;
    if (type === ACCELERATOR && TIMED_LINES.includes(lineType)) return true;
    return targetTypesData.some(
      (target) =>
        target.targetType === lineType &&
        Number(target.minTargetLevel) <= level! &&
        level! <= Number(target.maxTargetLevel),
    );
  }
}
