interface Fields {
  name: string;
  operation?: string;
  description?: string;
  paramsRequired?: unknown;
  paramsReceived?: unknown;
  result?: boolean;
}

/** What one debug check has found, with the records of the conditions below it. */
export class DebugMetaData implements Fields {
  /** The event with which conditions emit their records. */
  static readonly ON_EMIT_DEBUG_META_DATA = 'onEmitDebugMetaData';

  readonly name: string;
  readonly operation?: string;
  readonly description?: string;
  readonly paramsRequired?: unknown;
  readonly paramsReceived?: unknown;
  result?: boolean;
  readonly childs: DebugMetaData[] = [];
  private readonly timestamp = Date.now();

  constructor({ name, operation, description, paramsRequired, paramsReceived, result }: Fields) {
    this.name = name;
    this.operation = operation;
    this.description = description;
    this.paramsRequired = paramsRequired;
    this.paramsReceived = paramsReceived;
    this.result = result;
  }

  attachChild(record: DebugMetaData): void {
    this.childs.push(record);
  }

  updateResult(result: boolean): void {
    this.result = result;
  }

  /** Leaves out the children. */
  serialize(): Fields & { timestamp: number } {
    const { name, operation, description, paramsRequired, paramsReceived, result } = this;
    return {
      name,
      operation,
      description,
      paramsRequired,
      paramsReceived,
      result,
      timestamp: this.timestamp,
    };
  }

  toJson(): string {
    try {
      return JSON.stringify(this.serialize());
    } catch (error) {
      console.error('Error while trying to serialize', error);
      return "'error'";
    }
  }
}
