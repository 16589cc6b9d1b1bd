import { component } from '@quorvane/stage';
import { furnitureSpawn } from './furnitureSpawn';

/** The same effect under a second name, for a prefab with another skeleton. Not used yet. */
@component('furnitureSpawnAlt')
export class furnitureSpawnAlt extends furnitureSpawn {}
