import { Component, component, globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';

/** A cup that appears in the room once the player has enough trophies. */
@component('ChampionshipRoomTrophyComponent', { menu: 'Ruzid/Main/Rooms/ChampionshipRoomTrophyComponent' })
export class ChampionshipRoomTrophyComponent extends Component {
  /** The number of trophies needed; 0 keeps the cup hidden. */
  _trophyLevel = 0;

  override onLoad(): void {
    globalEvents.on(GameEvents.RESOURCE, this.updateState, this);
    this.updateState();
  }

  updateState(): void {
    const trophies = service('userStorage').getResource(resourcesEnum.trophy);
    const isShown = this._trophyLevel !== 0 && trophies >= this._trophyLevel;
    this.node.active = isShown;
    // A prefab may begin with an invisible cup.
    this.node.opacity = isShown ? 255 : 0;
  }
}
