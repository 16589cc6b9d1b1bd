import { component } from '@quorvane/stage';
import { furnitureSpawn } from './furnitureSpawn';

/** The same effect under another name, for a prefab that looks different. */
@component('furnitureSpawnAlt')
export class furnitureSpawnAlt extends furnitureSpawn {}
