import { component } from '@quorvane/stage';
import { furnitureSpawn } from './furnitureSpawn';

/** Its prefab has another look. */
@component('furnitureSpawnAlt')
export class furnitureSpawnAlt extends furnitureSpawn {}
