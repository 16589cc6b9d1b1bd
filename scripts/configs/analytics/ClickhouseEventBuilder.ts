/** What every statistics record says about the player and the program. */
export interface BasicData {
  eventName: string;
  /** When it happened, by the device's clock. Sent as `event_client_timestamp`. */
  eventClientTmestamp: unknown;
  appVersion: unknown;
  userId: unknown;
  userLevel: unknown;
  currentScene: unknown;
  currentRoomId: unknown;
  currentMergeField: unknown;
  isPayer: number;
  sessionNumber: unknown;
  totalGameTime: number;
  isCheater: number;
  userCreatedAt: unknown;
  browserType: unknown;
  os: unknown;
  userAgent: unknown;
  deviceID: unknown;
  eventCount: unknown;
}

const columns: Record<string, keyof BasicData> = {
  event_name: 'eventName',
  event_client_timestamp: 'eventClientTmestamp',
  app_version: 'appVersion',
  user_id: 'userId',
  user_level: 'userLevel',
  current_scene: 'currentScene',
  current_room_id: 'currentRoomId',
  current_merge_field: 'currentMergeField',
  is_payer: 'isPayer',
  session_number: 'sessionNumber',
  total_game_time: 'totalGameTime',
  is_cheater: 'isCheater',
  user_created_at: 'userCreatedAt',
  browser_type: 'browserType',
  os: 'os',
  user_agent: 'userAgent',
  device_id: 'deviceID',
  event_count: 'eventCount',
};

type Values = [unknown?, unknown?, unknown?];

/** Builds one flat record for the statistics endpoint. */
export class ClickhouseEventBuilder {
  private schemaName = '';
  private basic: Record<string, unknown> | null = null;
  private readonly extra: Record<string, unknown> = {};
  /** Every record has the column `active_events`, even if it is never set. */
  private readonly json: Record<string, string> = { active_events: '' };

  setSchemaName(name: string): this {
    this.schemaName = name;
    return this;
  }

  setBasicData(data: BasicData): this {
    this.basic = Object.fromEntries(Object.entries(columns).map(([column, field]) => [column, data[field]]));
    return this;
  }

  /** Each value goes to the column at its position. Missing values leave their columns alone. */
  addExtraInts(...values: Values): this {
    return this.add('extra_int', values);
  }
  addExtraFloats(...values: [unknown?, unknown?]): this {
    return this.add('extra_float', values);
  }
  addExtraStrings(...values: Values): this {
    return this.add('extra_string', values);
  }

  addJson(value: unknown, column = 'extra_json'): this {
    const text = JSON.stringify(value);
    if (text !== undefined) this.json[column] = text;
    return this;
  }

  build(): { event: string; data: Record<string, unknown> } {
    if (!this.schemaName) throw new Error('Schema name is required');
    if (!this.basic) throw new Error('Basic data is required');
    return { event: this.schemaName, data: { ...this.basic, ...this.extra, ...this.json } };
  }

  private add(column: string, values: Values): this {
    for (const [index, value] of values.entries()) {
      if (value !== undefined) this.extra[`${column}_${index + 1}`] = value;
    }
    return this;
  }
}
