import { Component, component, globalEvents, globals, type Node } from '@quorvane/stage';
import { NightEvents } from './NightEvents';

/** Shines while it is night in the room. */
@component('lightSourceItemMetaComponent', { menu: 'Ruzid/Main/Items/LightSourceItemMetaComponent' })
export class lightSourceItemMetaComponent extends Component {
  nightNodes: Node[] = [];

  override onLoad(): void {
    globalEvents.on(NightEvents.CHECK_LIGHTS, this.updateState, this);
    this.updateState();
  }

  updateState(): void {
    for (const node of this.nightNodes) node.active = Boolean(globals.currentRoom?.['isNightTime']);
  }
}
