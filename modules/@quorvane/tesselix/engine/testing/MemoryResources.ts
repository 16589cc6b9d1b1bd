import { ResourceAdapter } from '../models/ResourceAdapter';

/** The player's resources in memory: type to amount. */
export class MemoryResources extends ResourceAdapter {
  constructor(readonly amounts: Record<number, number> = {}) {
    super();
  }

  override has(type: number): boolean {
    return this.get(type) > 0;
  }

  override get(type: number): number {
    return this.amounts[type] ?? 0;
  }

  override add(type: number, amount: number): boolean {
    this.amounts[type] = this.get(type) + amount;
    return true;
  }

  override substract(type: number, amount: number): boolean {
    return this.get(type) >= amount && this.add(type, -amount);
  }
}
