import { type Conditions, updateInTurn } from './collection';
import { DebugMetaData } from './DebugMetaData';
import { MetaCondition } from './MetaCondition';

/** All of its members must agree. */
export class CompositeCondition extends MetaCondition {
  private readonly conditions: Conditions;

  constructor({ conditions }: { conditions: Conditions }) {
    super();
    this.conditions = conditions;
  }

  override check(): boolean {
    const conditions = Object.values(this.conditions);
    return this.debug ? this.explain(conditions) : conditions.every((condition) => condition.check());
  }

  override update(): Promise<void> {
    return updateInTurn(this.conditions);
  }

  /** Asks everybody, also after a no, and tells what they say. */
  private explain(conditions: readonly MetaCondition[]): boolean {
    const record = new DebugMetaData({
      name: 'CompositeCondition',
      operation: 'check',
      paramsReceived: this.conditions,
    });
    this._currentDebugMetaData = record;
    try {
      const answers = conditions.map((condition) => this.overhear(condition));
      record.updateResult(!answers.includes(false));
      this._emitDebugMetaData();
    } finally {
      this._currentDebugMetaData = null;
    }
    return record.result === true;
  }

  private overhear(condition: MetaCondition): boolean {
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
