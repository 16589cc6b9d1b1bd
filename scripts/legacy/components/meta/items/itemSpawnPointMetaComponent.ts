import { Component, component } from '@quorvane/stage';

/** Where a task's new furniture appears. The task's `spawnPoint` names the place by its `pointId`. */
@component('itemSpawnPointMetaComponent', { menu: 'Ruzid/Main/Items/ItemSpawnPointComponent' })
export class itemSpawnPointMetaComponent extends Component {
  pointId = '';
  /** Not used yet. */
  isMirrored = false;
}
