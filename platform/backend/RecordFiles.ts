import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Records as JSON files, one each. A file is replaced whole or not at all. */
export class RecordFiles<T> {
  private readonly records = new Map<string, T>();

  constructor(private readonly folder: string) {
    mkdirSync(folder, { recursive: true });
    for (const file of readdirSync(folder)) {
      if (file.endsWith('.json')) this.load(file);
    }
  }

  get(id: string): T | undefined {
    return this.records.get(id);
  }

  all(): [string, T][] {
    return [...this.records];
  }

  /** Ids become file names, so they are made here and never taken from a request. */
  set(id: string, record: T): void {
    const file = this.fileOf(id);
    writeFileSync(`${file}.new`, JSON.stringify(record));
    renameSync(`${file}.new`, file);
    this.records.set(id, record);
  }

  delete(id: string): void {
    rmSync(this.fileOf(id), { force: true });
    this.records.delete(id);
  }

  private load(file: string): void {
    try {
      const record = JSON.parse(readFileSync(join(this.folder, file), 'utf8')) as T;
      this.records.set(file.slice(0, -'.json'.length), record);
    } catch (error) {
      console.warn(`Backend: ${file} can't be read and is left alone:`, error);
    }
  }

  private fileOf(id: string): string {
    return join(this.folder, `${id}.json`);
  }
}
