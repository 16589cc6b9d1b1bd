import {
  BlockInput,
  director,
  findNode,
  globalEvents,
  globals,
  Label,
  picturesShown,
  RichText,
} from '@quorvane/stage';
import { ComponentKeys, type Grid, type GridComponent } from '@quorvane/tesselix/engine';
import { viewNodeOf } from '@quorvane/tesselix/view';
import AppDI from '#scripts/AppDI';
import { GameEvents } from '#scripts/common/GameEvents';
import { dialogManagerState } from '#scripts/configs/general/dialogManagerState';
import { dialogManager } from '#scripts/legacy/components/dialogs/dialogManager';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import { findVisible, placeOnPage } from './visibleNodes';

const { ShowingText, TextEndShown } = dialogManagerState;

const boardWorld = () => AppDI.create<MergeGameManager>('MergeGameManager').getCurrentGame()?.getWorld();
const boardGrid = (): Grid => boardWorld()!.getComponent<GridComponent>(ComponentKeys.tiles)!.grid;
/** Whether the curtain is closed, so that nothing can be touched. */
const isCurtainClosed = () => findNode('persistNode/fader')?.getComponent(BlockInput)?.enabled === true;

const report = {
  scene: () => director.scene?.name,
  isCurtainClosed,
  /** The curtain still hides part of the scene. This ends a moment before the scene can be touched. */
  isCovered: () => (findNode('persistNode/fader/background')?.opacity ?? 0) > 0,
  window: () => AppDI.create<WindowsHelper>('WindowsHelper').getCurrentWindowKey(),
  /** The window has come to rest and shows all its pictures. */
  isWindowShown: () => AppDI.create<WindowsHelper>('WindowsHelper').getCurrentWindow()?.isShowed === true,
  /** Somebody has begun to speak. */
  isTalking() {
    const talk = findNode('CinematicManager/dialogManager')?.getComponent(dialogManager);
    return talk?.state === ShowingText || talk?.state === TextEndShown;
  },
  picturesShown,
  /** Resolves when the device has stored the record. */
  saved: () => userStorage.saved(),
  /** The number of the room in which the player is. */
  room: () => globals.currentRoom?.configId,
  /** Returns how much the player has of a resource. */
  amountOf: (resource: number) => userStorage.getResource(resource),
  /** Returns the place of a node, found by its path or the end of it, or null as long as it isn't visible. */
  placeOf(path: string) {
    const node = findVisible(path);
    return node && placeOnPage(node);
  },
  /** Returns the place of the label with exactly this text, or null. Of several, the topmost counts. */
  placeOfWords(words: string) {
    const labels = director.scene?.getComponentsInChildren(Label) ?? [];
    const shown = labels.filter(({ string, node }) => string === words && node.activeInHierarchy);
    return shown.length > 0 ? placeOnPage(shown.at(-1)!.node) : null;
  },
  /** Returns the texts shown in the node, or in the whole scene. */
  texts(path?: string) {
    const root = path ? findNode(path) : director.scene;
    const labels = [Label, RichText].flatMap(
      (kind) => root?.getComponentsInChildren<Label | RichText>(kind) ?? [],
    );
    return labels.filter(({ node }) => node.activeInHierarchy).map(({ string }) => string);
  },
  /** Returns what lies in each cell, row by row. */
  board: () => boardGrid().cells.map((row) => row.map((cell) => cell.getEntity()?.type ?? '')),
  /** Returns the place of a cell on the page. */
  cellAt: (row: number, col: number) => placeOnPage(viewNodeOf(boardGrid().getCell(row, col))!),
  /** True when the player doesn't have to wait for anything on the board. */
  isBoardReady: () => !isCurtainClosed() && boardWorld()?.components['input'].enable === true,
};

/**
 * Lets tests find on the page what a player would see there, and logs the errors that the game reports by
 * `GameEvents.ERROR`.
 */
export function inspectGame() {
  globalEvents.on(GameEvents.ERROR, (error: unknown) => console.error('The game reports', error));
  return report;
}

declare global {
  interface Window {
    /** Exists in development, and in builds with VITE_INSPECT. */
    game: typeof report;
  }
}
