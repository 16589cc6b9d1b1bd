import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Json } from './checks';

/** Gifts for single players: a list in a file that is called like the player. Read anew, so that a gift needs no restart. */
export class Support {
  constructor(private readonly folder: string) {
    mkdirSync(folder, { recursive: true });
  }

  /** The id is that of a record, which the caller has checked. */
  getMessages(playerId: string): readonly Json[] {
    const file = this.fileOf(playerId);
    return existsSync(file) ? (JSON.parse(readFileSync(file, 'utf8')) as Json[]) : [];
  }

  process(playerId: string, messageId: string): void {
    const left = this.getMessages(playerId).filter(({ _id }) => _id !== messageId);
    const file = this.fileOf(playerId);
    writeFileSync(`${file}.new`, JSON.stringify(left));
    renameSync(`${file}.new`, file);
  }

  private fileOf(playerId: string): string {
    return join(this.folder, `${playerId}.json`);
  }
}
