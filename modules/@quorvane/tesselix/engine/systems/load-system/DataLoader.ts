/** Brings one component of the world back from its saved record. */
export class DataLoader {
  load(_key: string, _data: unknown): void {
    throw new Error('Method not implemented');
  }
}
