import { EventObject } from '@quorvane/corebits';
import { DebugMetaData } from './DebugMetaData';

/** A question about the game's state. `update` fetches what the answer needs; `check` answers at once. */
export class MetaCondition extends EventObject {
  /** Whether each check emits a `DebugMetaData`. Many conditions never do. */
  debug: boolean;
  protected _currentDebugMetaData: DebugMetaData | null = null;

  constructor({ debug }: { debug?: boolean | null } = {}) {
    super();
    this.debug = debug ?? false;
  }

  /** Some callers pass what they ask about, but conditions ignore it. */
  check(_subject?: unknown): boolean {
    return false;
  }

  async update(): Promise<void> {}

  protected _emitDebugMetaData(record = this._currentDebugMetaData): void {
    void this.events.emit(DebugMetaData.ON_EMIT_DEBUG_META_DATA, record);
  }

  protected _attachChildDebugMetaData(record: DebugMetaData): void {
    this._currentDebugMetaData?.attachChild(record);
  }

  /** Conditions hold the player's whole record, which has no place in a log. */
  toJSON(): string {
    return this.constructor.name;
  }
}

/** Base of the conditions that have options. They start with `debug` off, whatever the options say. */
export class ConditionWithOptions<Options extends object> extends MetaCondition {
  constructor(protected readonly options: Options) {
    super();
  }
}
