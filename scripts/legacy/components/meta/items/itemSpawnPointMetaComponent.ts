import { Component, component } from '@quorvane/stage';

/** A place that tasks know by its name. */
@component('itemSpawnPointMetaComponent', { menu: 'Ruzid/Main/Items/ItemSpawnPointComponent' })
export class itemSpawnPointMetaComponent extends Component {
  pointId = '';
  /** Not used yet. */
  isMirrored = false;
}
