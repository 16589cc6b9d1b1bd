import type { ComponentConfigs } from '@quorvane/tesselix/engine';
import type { EmissionTable } from '../items/ItemDefinition';

type Target = 'emptyCell' | 'neighborEmptyCell';

/** An emitter that draws from the table by weight. */
export const emitter = (entities: EmissionTable, target: Target = 'emptyCell') => ({
  type: 'random',
  target,
  entities,
});

/** Like `emitter`, but the table belongs to a single item and is saved with it. */
export const ownEmitter = (state: EmissionTable) => ({
  type: 'random',
  target: 'emptyCell',
  persistentState: true,
  state,
});

export const inWebs = (entities: EmissionTable): EmissionTable =>
  Object.fromEntries(
    Object.entries(entities).map(([type, entry]) => [type, { ...entry, options: { web: {} } }]),
  );

/** Components without options. */
export const markers = (...keys: string[]): ComponentConfigs =>
  Object.fromEntries(keys.map((key) => [key, {}]));
