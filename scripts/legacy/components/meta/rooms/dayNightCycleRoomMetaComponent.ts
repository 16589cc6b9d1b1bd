import { Component, component, type Node, tween } from '@quorvane/stage';

const UPDATE_SECONDS = 20;

/** Shows the room by day or by night, depending on the clock of the device. Not used yet. */
@component('dayNightCycleRoomMetaComponent', { menu: 'Ruzid/Main/Rooms/DayNightCycleRoomMetaComponent' })
export class dayNightCycleRoomMetaComponent extends Component {
  _dayNodes: Node[] = [];
  _nightNodes: Node[] = [];
  /** Local hours. */
  _nightTimeStartHour = 17;
  _dayTimeStartHour = 8;

  override onLoad(): void {
    this._updateState({ isForced: true });
    this.schedule(() => this._updateState(), UPDATE_SECONDS);
  }

  /** With `isForced`, the room changes at once instead of fading. */
  _updateState({ isForced = false } = {}): void {
    const hour = new Date().getHours();
    const isNight = hour >= this._nightTimeStartHour || hour < this._dayTimeStartHour;
    this.fade(this._nightNodes, isNight, isForced);
    this.fade(this._dayNodes, !isNight, isForced);
  }

  private fade(nodes: readonly Node[], isShown: boolean, isForced: boolean): void {
    const opacity = isShown ? 255 : 0;
    for (const node of nodes) {
      if (isForced) node.opacity = opacity;
      else tween(node).to(0.75, { opacity }).start();
    }
  }
}
