import { Component, component, globalEvents, globals, type Sprite, type SpriteFrame } from '@quorvane/stage';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { RoomEvents } from '../../meta/RoomEvents';
import { userStorage } from '../../saved-data/userStorage';

/** Seconds that the characters take to come or go. */
const FADE = 0.5;

/** Sends all characters out of the room, and calls them back. */
@component('toggleCharactersInterfaceMetaComponent', {
  menu: 'Ruzid/Main/Rooms/ToggleRoomCharactersComponent',
})
export class toggleCharactersInterfaceMetaComponent extends Component {
  button: Sprite | null = null;
  showSprite: SpriteFrame | null = null;
  /** Shown while the characters are out. */
  hideSprite: SpriteFrame | null = null;
  _isAnimating = false;

  override onLoad(): void {
    const { TUTORIAL_UPDATED, MANAGER_LOADED } = RoomSceneEvents;
    // The story, entering a room, windows and the furniture strip also call the characters or send them out.
    for (const eventName of [TUTORIAL_UPDATED, MANAGER_LOADED, RoomEvents.UPDATE_CHARACTERS])
      globalEvents.on(eventName, this.updateButton, this);
    this.updateButton();
  }

  /** The button calls it by name. */
  onClick(): void {
    if (globals.movingItemRightNow || this._isAnimating) return;
    this._isAnimating = true;
    globals.hideRoomCharacters = !globals.hideRoomCharacters;
    // Only saves other changes: this flag lasts until the player leaves the room.
    userStorage.save();
    globalEvents.emit(RoomEvents.UPDATE_CHARACTERS, { isManual: true });
    this.scheduleOnce(() => {
      this._isAnimating = false;
    }, FADE);
  }

  updateButton(): void {
    if (this.button) this.button.spriteFrame = globals.hideRoomCharacters ? this.hideSprite : this.showSprite;
  }
}
