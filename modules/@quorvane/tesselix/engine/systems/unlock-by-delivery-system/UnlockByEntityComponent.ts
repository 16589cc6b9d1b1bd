import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

export interface EntityToUnlock {
  amount: number;
  /** How many were delivered. */
  currentAmount?: number;
}

export interface UnlockByEntityOptions {
  /** By entity type. */
  entitiesToUnlock?: Readonly<Record<string, EntityToUnlock>>;
}

/** The entity's lock opens for a delivery of other entities. */
export class UnlockByEntityComponent extends Component {
  static override readonly KEY: ComponentKey<UnlockByEntityComponent> = ComponentKeys.unlockByEntity;

  readonly entitiesToUnlock: Readonly<Record<string, Required<EntityToUnlock>>>;

  constructor({ entitiesToUnlock = {} }: UnlockByEntityOptions = {}) {
    super();
    this.entitiesToUnlock = Object.fromEntries(
      Object.entries(entitiesToUnlock).map(([type, { amount, currentAmount = 0 }]) => [
        type,
        { amount, currentAmount },
      ]),
    );
  }

  get entitiesToUnlockIds(): string[] {
    return Object.keys(this.entitiesToUnlock);
  }

  get isReadyToUnlock(): boolean {
    return this.entitiesToUnlockIds.every((type) => !this.isWanted(type));
  }

  isWanted(type: string): boolean {
    if (!Object.hasOwn(this.entitiesToUnlock, type)) return false;
    const { amount, currentAmount } = this.entitiesToUnlock[type];
    return currentAmount < amount;
  }

  addEntity(type: string): void {
    if (Object.hasOwn(this.entitiesToUnlock, type)) this.entitiesToUnlock[type].currentAmount++;
  }

  resetEntitiesToUnlock(): void {
    for (const entry of Object.values(this.entitiesToUnlock)) entry.currentAmount = 0;
  }

  /** All of it: a lock that came in play has no configuration from which the rest could return. */
  override serialize(): Required<UnlockByEntityOptions> {
    const entries = Object.entries(this.entitiesToUnlock);
    return { entitiesToUnlock: Object.fromEntries(entries.map(([type, entry]) => [type, { ...entry }])) };
  }
}
