import {
  type Action,
  call,
  component,
  fadeTo,
  type GlobalListener,
  globalEvents,
  globals,
  type Node,
  parallel,
  record,
  run,
  Skeleton,
  sequence,
  set,
  stopAllActions,
} from '@quorvane/stage';
import { DialogEvents } from '#scripts/common/DialogEvents';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { config } from '#scripts/configs/config';
import { userStorage } from '../../saved-data/userStorage';
import { RoomEvents } from '../RoomEvents';
import type { Point } from '../roomGlobals';
import type { baseItemMetaComponent, PlacedOptions } from './baseItemMetaComponent';
import { CharacterMotion } from './CharacterMotion';
import { characterScale } from './characterScales';
import { configOf } from './PlacedItem';
import type { RoomItemRecord } from './RoomItemRecord';

/** Says from when on the character is here, or isn't. */
@record
export class stateTask {
  /** Despite its name, how many tasks of the room must be completed. */
  taskId = 0;
  /** The step that the story must have reached, too: the room's own story, once that has begun. */
  tutorialStep = 0;
  /** Whether the character is here from then on. */
  active = false;

  constructor(fields: Partial<stateTask> = {}) {
    Object.assign(this, fields);
  }
}

export interface ShowCharacterOptions {
  /** Also shows or hides characters with `isAlwaysHidden`, which otherwise stay as they are. */
  isForced?: boolean;
  /** The character appears without the movement of somebody who is put down. */
  withoutAnimation?: boolean;
  /** Without fading. */
  isInstant?: boolean;
  /** A character that appears does so in its own spot. */
  isManual?: boolean;
  /** With `withoutAnimation`: ends an animation that repeats, which would otherwise go on. */
  isForcedIdle?: boolean;
  /** The room has just been entered. */
  initUpdate?: boolean;
}

/** Somebody who lives in the room, or visits it. */
@component('characterItemMetaComponent', { menu: 'Ruzid/Main/Items/CharacterItemComponent' })
export class characterItemMetaComponent extends CharacterMotion {
  isRoomOwner = false;
  /** A room owner who stays while the room is being decorated. */
  isDesigner = false;
  /** Only `isForced` shows the character. */
  isAlwaysHidden = false;
  /** Story steps are those of the room's own story, not of the whole game. */
  trackByRoomTutorialStep = false;
  /** For room owners: in the finished room they are here even after their part of the story. */
  showIsRoomComplete = false;
  /** The last and the first story step at which it is here; 0: no limit. */
  hideAfterTutorialStep = 0;
  showAfterTutorialStep = 0;
  /** `stateTask` decides whether it is here. */
  stateSystem = false;
  /** Whether it is here before the first `stateTask` applies. */
  activeOnLoad = false;
  stateTask: stateTask[] = [];
  /** True while a guest of the story is hidden only because all characters are. */
  private isHiddenWithOthers = false;
  /** Where the room's prefab has the character. */
  roomStartPos: Point = { x: 0, y: 0 };
  /** Characters shown large, by what shows them: a celebration may begin before the dialog is over. */
  readonly #casts = new Map<object, readonly string[]>();

  override setData(data: RoomItemRecord): Promise<boolean> {
    // Not in `onLoad`, which would wait until a hidden character is shown: it has to hear when to come.
    for (const [event, handler] of this.roomListeners())
      globalEvents.off(event, handler, this).on(event, handler, this);
    this.callbacks = [];
    if (this.characterSpine) this.characterSpine.onComplete = () => this.releaseAllCallbacks();
    this.itemUid ||= data.uid;
    this.data = data;
    data.lockedData ??= {};
    const locks = data.lockedData;
    if (locks.isInitPositionLocked && locks.lockedInitPosition)
      data.position = { ...locks.lockedInitPosition };
    if (locks.isInitScaleLocked && locks.lockedInitScale) data.scaleRatio = locks.lockedInitScale;
    this.config = configOf(this.itemConfigId) ?? null;
    if (data.preInstalled) data.applied = true;
    this.initCharInRoom();
    return this.bindView();
  }

  /** For a character who comes later, the skeleton exists only now. */
  override onLoadView(): void {
    const figure = this.characterSpine ? null : this.viewComponent?.room?.getComponentInChildren(Skeleton);
    if (figure) {
      this.characterSpine = figure;
      figure.onComplete = () => this.releaseAllCallbacks();
      this.animateIdle();
      this.updateVisibility();
    }
    super.onLoadView();
  }

  /** Nothing is left to do: `setData` has shown the character if it belongs here now. */
  override onPlacedInRoom({ onEnd }: PlacedOptions = {}): void {
    onEnd?.();
  }

  initCharInRoom(): void {
    const room = globals.currentRoom;
    this.roomCharacterScale = characterScale(room?.configId ?? -1, this.itemConfigId);
    this.roomStartPos = this.node.position;
    if (this.data) this.data.scaleRatio ||= this.roomCharacterScale;
    const isFinished = room?.tasksComplete && room.tasksAwardReceived;
    // The update below leaves characters with `isAlwaysHidden` as they are: in a finished room, visible.
    if (!isFinished && (this.isPast() || this.isEarly() || this.isAlwaysHidden)) this.node.active = false;
    this.updateCharInRoom({ initUpdate: true });
  }

  /** Shows or hides the character, depending on how far the room and the story have come. */
  updateCharInRoom(options: ShowCharacterOptions = {}): void {
    const room = globals.currentRoom;
    const areAllHidden = Boolean(globals.hideRoomCharacters);
    if (this.isAlwaysHidden) this.joinOthers(areAllHidden, options);
    if (room?.firstCleanComplete && !room.tasksComplete && this.isRoomOwner && !this.isDesigner)
      this.showCharacter(false, options);
    else if (room?.tasksComplete && !this.isRoomOwner) this.showCharacter(false, options);
    else if (room?.tasksComplete && room.tasksAwardReceived && this.showIsRoomComplete)
      this.showCharacter(!areAllHidden, options);
    else if (this.isPast() || (this.isEarly() && !this.isAlwaysHidden)) {
      // The character stays hidden until the room is entered again.
      this.isAlwaysHidden = true;
      this.showCharacter(false, { ...options, isForced: true });
    } else if (this.stateSystem && !areAllHidden) {
      const isInstant = Boolean(globals[GameFlags.LOADING_SCENE]) || options.isInstant;
      this.showCharacter(this.isDueByTasks(), { ...options, isInstant });
    } else this.showCharacter(!areAllHidden, options);
  }

  showCharacter(visible: boolean, options: ShowCharacterOptions = {}): void {
    if (this.isAlwaysHidden && !options.isForced) return;
    this.isHiddenWithOthers = false;
    if (!visible) this.leave(options);
    else if (this.node.active) this.stay(options);
    else this.appear(options);
  }

  lookToPoint(enabled = false, point: Point = { x: 0, y: 0 }): void {
    const { data } = this;
    if (!enabled || this.locks.isLookingLocked || !data) return;
    const { x, width } = this.getMovementBoundaries();
    data.scaleX = Math.abs(data.scaleX || 1) * (x + width / 2 > point.x ? -1 : 1);
    this.updateScale();
  }

  lookToItem(enabled = false, item?: baseItemMetaComponent | null): void {
    if (!item?.isValid || item.isCharacter() || item.isStationary() || !this.node.active) return;
    const { x, width } = item.getMovementBoundaries();
    this.lookToPoint(enabled, { x: x + width / 2, y: 0 });
  }

  /** The player has tapped the character, who turns round. */
  onMirror(): void {
    if (this.locks.isLookingLocked || !this.data) return;
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'select');
    this.data.scaleX = -(this.data.scaleX || 1);
    userStorage.save();
    this.updateScale();
  }

  clearLockedData(): void {
    if (this.data) this.data.lockedData = {};
  }

  /** Hides a guest whom the story has brought while all characters are hidden. */
  private joinOthers(areAllHidden: boolean, options: ShowCharacterOptions): void {
    if (areAllHidden ? !this.node.active : !this.isHiddenWithOthers) return;
    this.showCharacter(!areAllHidden, { ...options, isForced: true });
    this.isHiddenWithOthers = areAllHidden;
  }

  private get tutorialStep(): number {
    const roomStep = globals.currentRoom?.roomTutorialStep ?? 0;
    return this.trackByRoomTutorialStep ? roomStep : (userStorage.getTutorial() ?? 0);
  }

  /** Its part of the story is over. */
  private isPast(): boolean {
    return this.hideAfterTutorialStep !== 0 && this.tutorialStep > this.hideAfterTutorialStep;
  }
  private isEarly(): boolean {
    return this.showAfterTutorialStep !== 0 && this.tutorialStep < this.showAfterTutorialStep;
  }

  private isDueByTasks(): boolean {
    const room = globals.currentRoom;
    const count = Object.values(room?.tasks ?? {}).filter(({ completed }) => completed).length;
    const step = room?.roomTutorialStep || this.tutorialStep;
    const reached = this.stateTask.findLast(
      ({ taskId, tutorialStep }) => taskId <= count && tutorialStep <= step,
    );
    return reached?.active ?? this.activeOnLoad;
  }

  private stay(options: ShowCharacterOptions): void {
    stopAllActions(this.node);
    this.node.opacity = 255;
    if (this.isShowLocked(options)) this.playLocked();
    else this.animateIdle();
    if (this.locks.lockedSkin) this.setSkin(this.locks.lockedSkin);
  }

  private appear(options: ShowCharacterOptions): void {
    const { node, data } = this;
    if (options.isManual && data) {
      data.position = { ...(this.startingPosition ?? { x: 0, y: 0 }) };
      data.scaleRatio = this.roomCharacterScale;
      this.updateState();
    }
    node.active = true;
    stopAllActions(node);
    const seconds = options.isInstant || options.initUpdate ? 0 : 0.2;
    void run(
      node,
      parallel(
        fadeTo(seconds, 255),
        call(() => this.arrive(options)),
      ),
    );
  }

  private arrive(options: ShowCharacterOptions): void {
    globalEvents.emit(RoomEvents.SORT_ITEMS);
    if (!this.characterSpine) return;
    if (this.isShowLocked(options)) this.playLocked();
    else if (!options.withoutAnimation) this.animatePutDown();
    // The camel has other idle animations, see `idleAnimation`.
    else if (options.isForcedIdle && this.itemUid !== 'Character_Camel')
      this.animateCustom('idle', false, () => this.animateIdle());
    else this.animateIdle();
    if (this.locks.lockedSkin) this.setSkin(this.locks.lockedSkin);
  }

  private leave({ isInstant, initUpdate }: ShowCharacterOptions): void {
    const { node } = this;
    if (!node.active) return;
    // Never true so far: the control panel doesn't open for characters.
    if (this.editModeEnabled) globalEvents.emit(RoomEvents.SHOW_PANEL, this, false);
    stopAllActions(node);
    const hide: Action = set<Node>({ active: false });
    if (isInstant || initUpdate || !node.isLive) {
      node.opacity = 0;
      node.active = false;
    } else void run(node, sequence(fadeTo(0.3, 0), hide));
  }

  /** Whether the story decides what the character does when it is shown. */
  private isShowLocked({ initUpdate }: ShowCharacterOptions): boolean {
    const { isAnimationLocked, isInitAnimationLocked, lockedInitAnimation } = this.locks;
    return Boolean(isAnimationLocked || (isInitAnimationLocked && lockedInitAnimation && initUpdate));
  }

  private playLocked(): void {
    const animation = this.locks.lockedInitAnimation;
    if (!animation) return;
    const play = (): void => {
      this.animateCustom(animation.name, animation.loop, undefined, false, { forceAnimation: true });
    };
    // Only in the next frame: a caller that starts another animation in this one cancels it.
    this.scheduleOnce(play, 0.001);
  }

  /** Hides the character in the room while it is shown large somewhere else. */
  private hideWhileTalking(cast: readonly string[], shownBy: object): void {
    this.#casts.set(shownBy, cast);
    if (cast.length === 0) this.#casts.delete(shownBy);
    this.updateVisibility();
  }

  private updateVisibility(): void {
    const nameInRoom = String(config.meta.items[this.itemConfigId]).split('_').at(-1)!;
    // Dialogs call Robin "Rirov".
    const name = nameInRoom === 'Robin' ? 'Rirov' : nameInRoom;
    const isTalking = [...this.#casts.values()].some((cast) => cast.includes(name));
    if (this.characterSpine) this.characterSpine.node.opacity = isTalking ? 0 : 255;
  }

  private roomListeners(): [event: string, handler: (...args: never[]) => void][] {
    return [
      [RoomEvents.UPDATE_CHARACTERS, this.updateCharInRoom],
      [RoomEvents.LOOK_TO_ITEM, this.lookToItem],
      [RoomEvents.LOOK_TO_POINT, this.lookToPoint],
      [DialogEvents.SET_CAST, this.hideWhileTalking],
      [GameEvents.ROOM_MANAGER_UPDATE_STATE, this.cheerUp],
    ] satisfies GlobalListener[];
  }
}
