import type { RecordCore } from './RecordCore';
import type { StoredRecord } from './SavedData';

type Records = Record<string, StoredRecord>;

/** Values that other parts of the game store under names of their own. */
export class RecordParams {
  constructor(private readonly record: RecordCore) {}

  setParam(name: string, value: unknown, save = true): void {
    this.record.section<StoredRecord>('params')[name] = value;
    if (save) this.record.save();
  }

  getParam<T = unknown>(name: string): T | undefined {
    return this.record.section<StoredRecord>('params')[name] as T | undefined;
  }

  /** False, 0 and an empty text are values too. */
  hasParam(name: string): boolean {
    return (this.getParam(name) ?? null) !== null;
  }

  removeParam(name: string, save = false): true {
    delete this.record.section<StoredRecord>('params')[name];
    if (save) this.record.save();
    return true;
  }

  /** Returns how far the story of the first rooms has come. Later rooms have a `roomTutorialStep` each. */
  getTutorial(): number | undefined {
    return this.getParam<number>('tutorialStep');
  }

  setTutorial(step: number, save = true): void {
    this.setParam('tutorialStep', step, save);
  }

  resetShopCategory(category: string, save = true): void {
    const state = this.getParam<StoredRecord>('shopState');
    if (!state?.[category]) return;
    delete state[category];
    if (save) this.record.save();
  }

  /** Returns an empty record if there is none; only `setEventGameData` stores it. */
  getEventGameData<T extends object = StoredRecord>(name: string): T {
    return this.recordOf<T>(this.events(), name);
  }

  setEventGameData(name: string, record: object = {}, save = true): void {
    this.setRecord(this.events(), name, record, save);
  }

  /** The record of a scripted scene; an empty one if there is none. */
  getTaskGameData<T extends object = StoredRecord>(id: string): T {
    return this.recordOf<T>(this.record.section('tasks'), id);
  }

  setTaskGameData(id: string, record: object = {}, save = true): void {
    this.setRecord(this.record.section('tasks'), id, record, save);
  }

  /** UA: user acquisition, of which `UAManager` tells the advertisers. */
  getUAData<T extends object = StoredRecord>(key: string): T {
    return this.recordOf<T>(this.record.section('ua'), key);
  }

  setUAData(key: string, record: object = {}, save = true): void {
    this.setRecord(this.record.section('ua'), key, record, save);
  }

  /** Returns the campaign that brought the player. */
  getUtm(): StoredRecord {
    return this.record.data.utm ?? {};
  }

  /** Some old saves have an array here, whose named entries JSON would drop. */
  private events(): Records {
    if (Array.isArray(this.record.data.events)) this.record.data.events = {};
    return this.record.section('events');
  }

  private recordOf<T>(records: Records, name: string): T {
    return (records[name] ?? {}) as T;
  }

  private setRecord(records: Records, name: string, record: object, save: boolean): void {
    // Only a caller that isn't type-checked can pass null, which stores nothing.
    if (record) records[name] = record as StoredRecord;
    if (save) this.record.save();
  }
}
