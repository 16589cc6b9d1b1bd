// Conditions made of others, and adapters that let actions use them.

import { ActionCondition } from '@quorvane/playrig';
import { DebugMetaData } from './DebugMetaData';
import { ConditionWithOptions, MetaCondition } from './MetaCondition';

/** The keys of a map only name its members for the reader. */
export type Conditions<T = MetaCondition> = readonly T[] | Readonly<Record<string, T>>;

/** Later conditions may count on what earlier ones have fetched. */
async function updateInTurn(conditions: Conditions): Promise<void> {
  for (const condition of Object.values(conditions)) await condition.update();
}

/** All of its members must agree. */
export class CompositeCondition extends ConditionWithOptions<{ conditions: Conditions }> {
  override check(): boolean {
    const conditions = Object.values(this.options.conditions);
    return this.debug ? this.checkWithDebug(conditions) : conditions.every((condition) => condition.check());
  }

  override update(): Promise<void> {
    return updateInTurn(this.options.conditions);
  }

  /** Checks every condition, even after a no, and emits a record of all answers. */
  private checkWithDebug(conditions: readonly MetaCondition[]): boolean {
    const record = new DebugMetaData({
      name: 'CompositeCondition',
      operation: 'check',
      paramsReceived: this.options.conditions,
    });
    this._currentDebugMetaData = record;
    try {
      const answers = conditions.map((condition) => this.checkChild(condition));
      record.updateResult(!answers.includes(false));
      this._emitDebugMetaData();
    } finally {
      this._currentDebugMetaData = null;
    }
    return record.result === true;
  }

  private checkChild(condition: MetaCondition): boolean {
    const event = DebugMetaData.ON_EMIT_DEBUG_META_DATA;
    condition.debug = true;
    condition.events.on(event, this._attachChildDebugMetaData, this);
    try {
      return condition.check();
    } finally {
      condition.events.remove(event, this._attachChildDebugMetaData, this);
    }
  }
}

/** One of its members is enough. */
export class AnyCondition extends ConditionWithOptions<{ conditions: Conditions }> {
  override check(): boolean {
    return Object.values(this.options.conditions).some((condition) => condition.check());
  }

  override update(): Promise<void> {
    return updateInTurn(this.options.conditions);
  }
}

export class NotMetaCondition extends ConditionWithOptions<{ condition: MetaCondition }> {
  override check(): boolean {
    return !this.options.condition.check();
  }

  override update(): Promise<void> {
    return this.options.condition.update();
  }
}

/** Always gives the same answer: for what never happens by itself, and for the developers' console. */
export class MockMetaCondition extends MetaCondition {
  constructor(private readonly value: boolean) {
    super();
  }

  override check(): boolean {
    return this.value;
  }
}

/** Lets a `MetaCondition` decide about an action. Doesn't call the condition's `update` before. */
export class MetaToActionConditionAdapter extends ActionCondition {
  constructor(private readonly condition: MetaCondition) {
    super();
  }

  override check(): boolean {
    return this.condition.check();
  }
}

/** Like `MetaToActionConditionAdapter`, for callers that expect a promise. Not used yet. */
export class AdapterActionCondition extends ActionCondition {
  constructor(private readonly condition: MetaCondition) {
    super();
  }

  override async check(): Promise<boolean> {
    return this.condition.check();
  }
}
