import { component } from '@quorvane/stage';
import { furnitureSpawn } from '../prefab-particles/furnitureSpawn';

/** Dust over a new floor. Nothing plays it yet. */
@component('officeFloorSpawn')
export class officeFloorSpawn extends furnitureSpawn {}
