import { component } from '@quorvane/stage';
import { furnitureSpawn } from '../prefab-particles/furnitureSpawn';

/** Dust over a new floor. */
@component('officeFloorSpawn')
export class officeFloorSpawn extends furnitureSpawn {}
