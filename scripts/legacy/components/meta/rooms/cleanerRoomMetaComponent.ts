import {
  component,
  delay,
  ease,
  fadeTo,
  type GlobalListener,
  globalEvents,
  globals,
  type Node,
  run,
  scaleTo,
  sequence,
} from '@quorvane/stage';
import { ask, blockInput, report } from '#scripts/common/ask';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { SpeedUp } from '#scripts/common/SpeedUp';
import { config } from '#scripts/configs/config';
import { cleaningSoundOf } from '#scripts/configs/meta/cleaningSounds';
import { rooms } from '#scripts/configs/meta/rooms';
import { userStorage } from '../../saved-data/userStorage';
import { ActionTasks, RoomEvents } from '../RoomEvents';
import { story } from '../story';
import { type CleaningRequest, spawnEffect, TaskScenery } from './TaskScenery';

type Done = () => void;

interface OldPiece {
  node: Node;
  /** Index in the room's `oldFurnitureItemsRemoved`. */
  itemIndex: number;
  isRemoving: boolean;
}

/** Milliseconds between two pieces of old furniture that disappear. */
const REMOVAL_INTERVAL = 400;
/** Milliseconds from the old furniture to the dirt. */
const PAUSE_BEFORE_DIRT = 300;

const wait = (node: Node, milliseconds: number): Promise<void> => run(node, delay(milliseconds / 1000));

/** Takes the old furniture and the dirt out of a room, and swaps the fixed parts that tasks change. */
@component('cleanerRoomMetaComponent', { menu: 'Ruzid/Main/Rooms/CleanerRoomComponent' })
export class cleanerRoomMetaComponent extends TaskScenery {
  /** Dust over the whole room. */
  firstDirty: Node | null = null;
  /** Layers of dirt that disappear one after the other. */
  firstCleanSteps: (Node | null)[] = [];
  /** How long a layer takes to fade, in seconds. */
  firstCleanFadeOutTimeout = 2;
  /** Time between two layers, in milliseconds. */
  firstCleanStepsDelay = 200;
  /** Furniture and dirt disappear at the same time. */
  isParallelCleaning = false;
  oldFurniture: Node | null = null;
  oldFurnitureItems: Node[] = [];

  isCleaning = false;
  protected oldPieces: OldPiece[] = [];
  readonly #haste = new SpeedUp();

  override onLoad(): void {
    for (const [event, handler] of this.listeners()) globalEvents.on(event, handler, this);
    this.room = globals.currentRoom;
    this.roomConfig = config.meta.roomsConfig[this.room?.configId ?? -1];
    void this.checkTaskCompletion();
    const isClean = Boolean(this.room?.firstCleanComplete || this.room?.tasksComplete);
    for (const dirt of [this.firstDirty, ...this.firstCleanSteps]) if (dirt) dirt.active = !isClean;
    this.prepareOldFurniture();
  }

  override onDestroy(): void {
    this.#haste.end();
  }

  async onFirstClean(request: CleaningRequest = {}): Promise<void> {
    if (this.isCleaning || this.room?.firstCleanComplete) {
      request.onEnd?.();
      return;
    }
    blockInput(true);
    story()?.checkerEnabled(false);
    globalEvents.emit(RoomEvents.FIRST_CLEAN_STARTED);
    // In the captain's cabin, the characters stay and watch.
    const isCabin = this.room?.configId === rooms.captainCabin;
    if (!this.room?.oldFurnitureRemoved && request.isFurnitureRemovalOnly && !isCabin)
      globalEvents.emit(RoomEvents.SHOW_CHARACTERS, false);
    await this.cleanAll(request);
  }

  onFurnitureClean(request: CleaningRequest = {}): Promise<void> {
    request.isFurnitureRemovalOnly = true;
    return this.onFirstClean(request);
  }

  async cleanAll(request: CleaningRequest = {}): Promise<void> {
    // `onFirstClean`, the only caller so far, has checked this, too.
    if (this.isCleaning || this.room?.firstCleanComplete) {
      request.onEnd?.();
      return;
    }
    this.isCleaning = true;
    this.#haste.begin(this.node);
    globalEvents.emit(InterfaceEvents.HIDE, { force: true, silent: true });
    this.playSound();
    const removal = this.removeAllItems();
    if (!this.isParallelCleaning) await removal;
    const finish = request.isFurnitureRemovalOnly ? this.finishRemoval() : this.finishCleaning();
    await Promise.all([finish, removal]);
    request.onEnd?.();
  }

  async removeAllItems(callback?: Done): Promise<void> {
    const { room } = this;
    if (room && !room.oldFurnitureRemoved) {
      if (this.oldFurniture) {
        const flags = room.oldFurnitureItemsRemoved ?? [];
        const left = this.oldPieces.filter(({ itemIndex }) => !flags[itemIndex]);
        await Promise.all(
          left.map(async ({ node }, place) => {
            await wait(this.node, REMOVAL_INTERVAL * place);
            await this.removeItem(node);
          }),
        );
      }
      const isEmpty = this.oldPieces.length === 0;
      // In other rooms, `noteRemoved` sets this with the last piece, unless the story still needs one.
      if (!this.oldFurniture || this.isParallelCleaning || isEmpty) room.oldFurnitureRemoved = true;
    }
    callback?.();
  }

  async removeItem(node: Node, callback?: Done): Promise<void> {
    const piece = this.oldPieces.find((one) => one.node === node);
    if (piece && !piece.isRemoving && !isNeededLater(node)) {
      piece.isRemoving = true;
      // `tutorialTargetMetaComponent` reads this, and no longer points at the node.
      Object.assign(node, { isRemoving: true });
      this.noteRemoved(piece.itemIndex);
      const grow = ease(scaleTo(0.15, 1.2), 'quartIn');
      // The animation of a hidden node would never end.
      if (node.isLive) await run(node, sequence(grow, ease(scaleTo(0.5, 0), 'quintIn')));
      if (this.room?.configId === rooms.artistGarden) spawnEffect(node);
      node.active = false;
    }
    callback?.();
  }

  protected addOldPiece(node: Node, itemIndex: number): void {
    this.oldPieces.push({ node, itemIndex, isRemoving: false });
    // Marks for other components. So far they only read `isRemoving`.
    Object.assign(node, { itemIndex, isRemoved: false, isRemoving: false });
  }

  private prepareOldFurniture(): void {
    const { room, oldFurniture } = this;
    if (!room || !oldFurniture) return;
    const isRemoved = Boolean(room.oldFurnitureRemoved || room.tasksComplete);
    oldFurniture.active = !isRemoved;
    // If the player leaves during a cleaning, the furniture is back, and the next cleaning takes all of it.
    const flags = (isRemoved && room.oldFurnitureItemsRemoved) || [];
    room.oldFurnitureItemsRemoved = this.oldFurnitureItems.map((_, index) => flags[index] === true);
    for (const [index, node] of this.oldFurnitureItems.entries()) {
      this.addOldPiece(node, index);
      node.active = !room.oldFurnitureItemsRemoved[index];
    }
  }

  private noteRemoved(index: number): void {
    const { room } = this;
    if (!room) return;
    room.oldFurnitureItemsRemoved ??= [];
    room.oldFurnitureItemsRemoved[index] = true;
    const flags = room.oldFurnitureItemsRemoved;
    if (this.oldPieces.every(({ itemIndex }) => flags[itemIndex])) room.oldFurnitureRemoved = true;
  }

  private async finishRemoval(): Promise<void> {
    this.isCleaning = false;
    this.#haste.end();
    userStorage.save();
    await this.showInterface({ force: true });
    blockInput(false);
    this.resumeStory();
    globalEvents.emit(RoomEvents.UPDATE_CHARACTERS, { withoutAnimation: true });
    globalEvents.emit(RoomEvents.ANIMATE_APPROVAL);
  }

  private async finishCleaning(): Promise<void> {
    await wait(this.node, PAUSE_BEFORE_DIRT);
    await Promise.all([
      ask(RoomEvents.START_CLEANING, (onEnd) => [{ onEnd }]),
      ...this.firstCleanSteps.map((dirt, step) => this.wipe(dirt, step)),
      // The dust fades together with the last layer.
      this.wipe(this.firstDirty, Math.max(this.firstCleanSteps.length - 1, 0)),
    ]);
    this.isCleaning = false;
    this.#haste.end();
    if (this.firstDirty) this.firstDirty.active = false;
    if (this.room) this.room.firstCleanComplete = true;
    userStorage.save();
    globalEvents.emit(RoomEvents.FIRST_CLEAN_COMPLETE);
    globalEvents.emit(RoomEvents.UPDATE_CHARACTERS);
    globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
    report('game:room', { type: 'firstCleanCompleted' });
    this.resumeStory();
    await this.showInterface({});
    blockInput(false);
  }

  private async wipe(dirt: Node | null, step: number): Promise<void> {
    if (!dirt?.isLive) return;
    await wait(this.node, this.firstCleanStepsDelay * step);
    await run(dirt, fadeTo(this.firstCleanFadeOutTimeout, 0));
  }

  private showInterface(options: object): Promise<void> {
    return ask(InterfaceEvents.SHOW, (onEnd) => [
      { ...options, showPreviousItems: true, silent: true, onEnd },
    ]);
  }

  private resumeStory(): void {
    story()?.checkerEnabled(true);
    story()?.checkTutorial();
  }

  private playSound(): void {
    const { configId = -1, oldFurnitureRemoved } = this.room ?? {};
    const isEmpty = oldFurnitureRemoved || this.oldPieces.length === 0;
    const sound = cleaningSoundOf(configId);
    // In the girl's room, only the cleaning has a sound, and not the removal of the furniture.
    if (sound && (isEmpty || configId !== rooms.artistGirlroom))
      globalEvents.emit(InterfaceEvents.PLAY_SOUND, sound);
  }

  private listeners(): [event: string, handler: (...args: never[]) => unknown][] {
    return [
      [ActionTasks.FIRST_CLEANING, this.onFirstClean],
      [ActionTasks.FURNITURE_CLEANING, this.onFurnitureClean],
      [ActionTasks.CHECK_COMPLETION, this.checkTaskCompletion],
      [ActionTasks.ITEM_BY_TASK, this.getItemByTaskId],
    ] satisfies GlobalListener[];
  }
}

/** Whether the story will still point at the node. The first id of its target is the step that does. */
function isNeededLater(node: Node): boolean {
  const target = node.getComponent('tutorialTargetMetaComponent') as { ids?: number[] } | null;
  const [first] = target?.ids ?? [];
  return first !== undefined && first > (userStorage.getTutorial() ?? 0);
}
