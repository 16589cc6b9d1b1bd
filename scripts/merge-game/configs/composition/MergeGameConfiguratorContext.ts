import type { EntityConfig } from '@quorvane/tesselix/engine';
import type { Configuration } from '../../../configurator/Configurator';

/** What a board's configuration is put together for. */
export interface MergeGameConfiguratorContext {
  /** "main" or "newYear". */
  mergeGameKey: string;
}

export const isForBoard = (context: unknown, key: string | null | undefined): boolean =>
  Boolean(key) && (context as MergeGameConfiguratorContext | undefined)?.mergeGameKey === key;

/** The definitions of what can stand on the board, by type. */
export const entitiesOf = (config: Configuration): Readonly<Record<string, EntityConfig>> =>
  (config as { entities?: Readonly<Record<string, EntityConfig>> }).entities ?? {};
