// Short messages that tell the player why nothing happened.

import type { World } from '../../entities/World';
import { ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { EntityRecord, Options } from '../../models/records';
import { EmitSystem } from '../emit-system/EmitSystem';
import { EntityPoolSystem } from '../entity-pool-system/EntityPoolSystem';
import { LockComponent } from '../lock-system/LockSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { TapSystem } from '../tap-system/TapSystem';

export class PopUpMessage {
  constructor(
    /** Key of the text. */
    readonly message: string,
    /** Where the message is shown: a name that the game gives the place, such as "storage". */
    readonly type: string,
    /** The entity over which the message is shown, if its place isn't fixed, and anything else for the view. */
    readonly data: (Partial<EntityRecord> & Options) | null = null,
  ) {}
}

/** Finds out from the states of a pass whether the player should be told something. */
export interface PopUpMessageProducer {
  produce(world: World): PopUpMessage | null;
}

/** Knows which message to show and where. Subclasses decide in `produce` when to show it. */
export class BasePopUpMessageProducer {
  constructor(
    /** Key of the text. */
    protected readonly _message: string,
    /** Where the message is shown: see `PopUpMessage.type`. */
    protected readonly _type: string,
  ) {}
}

/** Used when the board has no room for an entity from the pool. */
export class PopEntityPopUpMessageProducer extends BasePopUpMessageProducer implements PopUpMessageProducer {
  produce(world: World): PopUpMessage | null {
    const popped = world.getState(EntityPoolSystem.STATE_POP_ENTITY)?.data;
    return popped && !popped.cell ? new PopUpMessage(this._message, this._type) : null;
  }
}

/** Used whenever the state is set. */
export class StatePopUpMessageProducer extends BasePopUpMessageProducer implements PopUpMessageProducer {
  constructor(
    private readonly _state: StateKey,
    message: string,
    type: string,
  ) {
    super(message, type);
  }

  produce(world: World): PopUpMessage | null {
    return world.hasState(this._state) ? new PopUpMessage(this._message, this._type) : null;
  }
}

export interface TapLockMessage {
  lockType: string;
  /** Key of the text. */
  message: string;
  /** Where the message is shown: see `PopUpMessage.type`. */
  popUpMessageType: string;
  /** If one of these states lists the entity, this very tap locked it or used it up: no message. */
  ignoreStates: readonly StateKey<EntityRecord[]>[];
}

/** Used when something locked is tapped. */
export class TapLockPopUpMessageProducer implements PopUpMessageProducer {
  constructor(private readonly _locks: readonly TapLockMessage[] = []) {}

  produce(world: World): PopUpMessage | null {
    const { cell, entity } = world.getState(TapSystem.STATE_TAP)?.data ?? {};
    if (!cell || !entity) return null;
    const lockType = entity.getComponent(LockComponent.KEY)?.type;
    const lock = this._locks.find((each) => each.lockType === lockType);
    const isNew = lock?.ignoreStates.some((state) =>
      world.getRecords(state).some((record) => record.entity === entity),
    );
    return lock && !isNew ? new PopUpMessage(lock.message, lock.popUpMessageType, { entity }) : null;
  }
}

/** Used when a generator found no room. Those that emit by themselves are ignored: the player didn't ask. */
export class ValidateErrorPopUpMessageProducer
  extends BasePopUpMessageProducer
  implements PopUpMessageProducer
{
  produce(world: World): PopUpMessage | null {
    const entity = world
      .getRecords(EmitSystem.STATE_VALIDATE_ERROR)
      .find(
        ({ code, trigger }) =>
          code === EmitSystem.VALIDATE_ERROR_NO_TARGET_CELL && trigger !== ComponentKeys.emitAuto,
      )?.emitterEntity;
    return entity ? new PopUpMessage(this._message, this._type, { entity }) : null;
  }
}

const KEYS = SystemKeys.PopUpMessageSystem;

/** Tells the player why nothing happened. */
export class PopUpMessageSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<PopUpMessageSystem> = KEYS.KEY;
  static readonly STATE_SHOW_MESSAGE: StateKey<PopUpMessage[]> = KEYS.STATE_SHOW_MESSAGE;

  constructor(
    private readonly _world: World,
    private readonly _producers: readonly PopUpMessageProducer[] = [],
  ) {
    super();
  }

  override process(): boolean {
    for (const producer of this._producers) {
      const message = producer.produce(this._world);
      if (message) this._world.pushState(PopUpMessageSystem.STATE_SHOW_MESSAGE, message);
    }
    return false;
  }
}
