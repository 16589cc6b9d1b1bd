import type { EntityConfig } from '@quorvane/tesselix/engine';
import type { Configuration, ConfiguratorResult } from '../../../configurator/Configurator';
import type { ItemDefinition } from '../items/ItemDefinition';
import { entitiesOf } from './MergeGameConfiguratorContext';

/** The boards share their tables: changed definitions come in a new one. */
export function changeItems(
  config: Configuration,
  change: (item: Partial<ItemDefinition>) => Partial<ItemDefinition>,
): ConfiguratorResult {
  const entities = Object.entries(entitiesOf(config)).map(
    ([type, item]) => [type, change(item as EntityConfig & Partial<ItemDefinition>)] as const,
  );
  return { config: { ...config, entities: Object.fromEntries(entities) }, used: true };
}
