import type { Configuration, Configurator, ConfiguratorResult } from '#scripts/configurator/Configurator';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';

export interface FieldMergeGameConfiguratorStrategy {
  /** Brings one saved item in line with the configuration; the next save keeps it. */
  process(item: SavedMergeItem, config: Configuration): void;
}

export interface SavedBoard {
  /** All items of the board that is being played, wherever they are. */
  getMergeItems(): Readonly<Record<string, SavedMergeItem | null | undefined>>;
}

/** Repairs the saved items of the board; the configuration stays as it is. */
export class FieldMergeGameConfigurator implements Configurator {
  private readonly _userStorage: SavedBoard;
  private readonly _strategies: readonly FieldMergeGameConfiguratorStrategy[];

  constructor({
    userStorage,
    strategies,
  }: { userStorage: SavedBoard; strategies: readonly FieldMergeGameConfiguratorStrategy[] }) {
    this._userStorage = userStorage;
    this._strategies = strategies;
  }

  configure(config: Configuration): ConfiguratorResult {
    for (const item of Object.values(this._userStorage.getMergeItems())) {
      if (!item) continue;
      for (const strategy of this._strategies) strategy.process(item, config);
    }
    return { config, used: true };
  }
}
