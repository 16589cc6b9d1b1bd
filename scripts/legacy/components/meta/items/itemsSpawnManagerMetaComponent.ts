import { Component, component } from '@quorvane/stage';
import type { baseRoomMetaComponent } from '../rooms/baseRoomMetaComponent';
import { itemSpawnPointMetaComponent } from './itemSpawnPointMetaComponent';

/** Finds the points of a room at which tasks place their furniture. */
@component('itemsSpawnManagerMetaComponent', { menu: 'Ruzid/Main/Items/ItemsSpawnManagerComponent' })
export class itemsSpawnManagerMetaComponent extends Component {
  /** Not used yet. */
  room: baseRoomMetaComponent | null = null;
  points: itemSpawnPointMetaComponent[] = [];

  override onLoad(): void {
    this.points = this.node.children.flatMap((node) => node.getComponent(itemSpawnPointMetaComponent) ?? []);
  }

  getSpawnPoint(pointId?: string): itemSpawnPointMetaComponent | undefined {
    return pointId ? this.points.find((point) => point.pointId === pointId) : undefined;
  }
}
