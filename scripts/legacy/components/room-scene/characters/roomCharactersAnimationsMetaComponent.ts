import { Component, component, director, globalEvents, globals, type Node } from '@quorvane/stage';
import { blockInput, finished } from '#scripts/common/ask';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { config } from '#scripts/configs/config';
import type {
  characterItemMetaComponent,
  ShowCharacterOptions,
} from '../../meta/items/characterItemMetaComponent';
import { itemsManagerMetaComponent } from '../../meta/items/itemsManagerMetaComponent';
import { RoomEvents } from '../../meta/RoomEvents';
import { roomMetaComponent } from '../../meta/rooms/roomMetaComponent';
import { playCleaning } from './playCleaning';

type Character = characterItemMetaComponent;
type Done = () => void;

export interface ShowCharactersOptions extends ShowCharacterOptions {
  /** Meta item ids. If there are none, all characters. */
  specificCharacters?: readonly number[];
}

/** Milliseconds until everybody has come or gone. */
const TRANSITION_TIME = 300;
/** Seconds by which each of three begins to cheer later than the one before. */
const CHEER_GAP = 0.15;
const { items } = config.meta;

/** Controls the characters of the room as a group. */
@component('roomCharactersAnimationsMetaComponent', {
  menu: 'Ruzid/Main/Rooms/RoomCharactersAnimationsComponent',
})
export class roomCharactersAnimationsMetaComponent extends Component {
  /** Where Robin and Doravi clean; `cleaningScenes` refers to them by index. */
  cleaningSpots: Node[] = [];
  /** Where Doravi and Robin stand afterwards, in this order. */
  endSpots: Node[] = [];
  highFiveSpot: Node | null = null;

  roomCharacters: Character[] = [];
  #areCollected = false;
  /** Whether `hideCharacters` has hidden them, and not the player. */
  #areHiddenHere = false;

  override onLoad(): void {
    globalEvents.on(RoomEvents.SHOW_CHARACTERS, this.showCharacters, this);
    globalEvents.on(RoomEvents.HIDE_CHARACTERS, this.hideCharacters, this);
    globalEvents.on(RoomEvents.ANIMATE_APPROVAL, this.animateCharactersApproval, this);
    globalEvents.on(RoomEvents.START_CLEANING, this.animateCharactersCleaning, this);
    globalEvents.on(RoomEvents.ITEMS_UPDATED, this.collectCharacters, this);
    globalEvents.on(RoomSceneEvents.GET_CHARACTER, this.getCharacter, this);
    globalEvents.on(RoomSceneEvents.GREET, this.tryGreetings, this);
  }

  override start(): void {
    this.collectCharacters(director.scene?.getComponentInChildren(itemsManagerMetaComponent));
  }

  get roomOwners(): Character[] {
    return this.roomCharacters.filter(({ isRoomOwner }) => isRoomOwner);
  }

  showCharacters(show: boolean, options: ShowCharactersOptions = {}, callback?: Done): void {
    const { specificCharacters: chosen = [] } = options;
    for (const character of this.roomCharacters)
      if (chosen.length === 0 || chosen.includes(character.itemConfigId))
        character.showCharacter(show, options);
    callback?.();
  }

  /** Hides all characters for a while. With false it brings them back, unless the player has hidden them. */
  hideCharacters(hide = false, callback?: Done): void {
    const isHidden = Boolean(globals.hideRoomCharacters);
    const shouldHide = hide || (isHidden && !this.#areHiddenHere);
    if (!hide) this.#areHiddenHere = false;
    else if (!isHidden) this.#areHiddenHere = true;
    if (shouldHide === isHidden) {
      callback?.();
      return;
    }
    globals.hideRoomCharacters = shouldHide;
    globalEvents.emit(RoomEvents.UPDATE_CHARACTERS, { withoutAnimation: true, isForcedIdle: true });
    // Not `scheduleOnce`: the callback must come even if the scene has ended.
    if (callback) setTimeout(callback, TRANSITION_TIME);
  }

  getCharacter(itemId: number, callback?: (character: Character) => void): void {
    const character = this.find(itemId);
    if (character) callback?.(character);
  }

  tryGreetings(callback?: Done): void {
    void this.everybody((character, done) => character.animateWave(done)).then(callback);
  }

  animateCharactersApproval(callback?: Done): void {
    let count = 0;
    void this.everybody((character, done) => {
      character.animateApprove(done);
      const cheer = character.characterSpine?.getCurrent();
      // Some go on with what they do. The others would all jump in the same frame.
      if (cheer?.position === 0 && !cheer.loop && cheer.mixShare === 1)
        cheer.skip(-CHEER_GAP * (count++ % 3));
    }).then(callback);
  }

  /** Blocks touches. The caller allows them again. */
  async animateCharactersCleaning({ onEnd }: { onEnd?: Done } = {}): Promise<void> {
    blockInput(true);
    const robin = this.find(items.Character_Robin);
    const doravi = this.find(items.Character_Doravi);
    const { roomOwners, cleaningSpots, endSpots, highFiveSpot } = this;
    if (robin && doravi) {
      const spots = { cleaningSpots, endSpots, highFiveSpot };
      await playCleaning({ waiter: this, robin, doravi, roomOwners, ...spots });
    }
    onEnd?.();
  }

  private find(itemId: number | string): Character | undefined {
    return this.roomCharacters.find((character) => character.itemConfigId === Number(itemId));
  }

  /** Takes in the characters who are in the room when it is ready. Later guests don't belong to the group. */
  private collectCharacters(manager?: itemsManagerMetaComponent | null): void {
    if (this.#areCollected || !manager) return;
    this.#areCollected = true;
    this.findSpots(manager.node.scene?.getComponentInChildren(roomMetaComponent)?.node);
    this.roomCharacters = Object.values(manager.placedItems).filter((item): item is Character =>
      item.isCharacter(),
    );
  }

  /** Rooms bring their own spots, under these names. */
  private findSpots(room?: Node): void {
    const spots = (name: string): Node[] => [...(room?.child(name)?.children ?? [])];
    if (this.cleaningSpots.length === 0) this.cleaningSpots = spots('cleaningSpots');
    if (this.endSpots.length === 0) this.endSpots = spots('endSpots');
    this.highFiveSpot ??= spots('highFiveSpot')[0] ?? null;
  }

  private async everybody(act: (character: Character, done: Done) => void): Promise<void> {
    const activeCharacters = this.roomCharacters.filter(({ node }) => node.activeInHierarchy);
    await Promise.all(activeCharacters.map((character) => finished((done) => act(character, done))));
  }
}
