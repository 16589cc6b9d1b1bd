import { globalEvents } from '@quorvane/stage';
import { ask, blockInput } from '#scripts/common/ask';
import { DialogEvents } from '#scripts/common/DialogEvents';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { firstAnswer, pauseWith } from '#scripts/common/waits';
import { config } from '#scripts/configs/config';
import type { characterItemMetaComponent } from '../../meta/items/characterItemMetaComponent';
import type { PlacementOptions } from '../../meta/items/PlacementOptions';
import type { RoomItemRecord } from '../../meta/items/RoomItemRecord';
import { ActionTasks, RoomEvents } from '../../meta/RoomEvents';
import type { Launchers } from '../../stories/launchers';
import { BathSceneEvents } from '../rooms/BathSceneEvents';
import type { StoryScene, StoryStage, StoryTask } from './StoryTask';
import { changeFixedParts, changeScenery, clearTheStage } from './steps';
import { hideInterface, launch } from './storyScripts';

const { items } = config.meta;
/** Seconds. */
const BATH_TIMEOUT = 15;
const PORTRAIT_PAUSE = 1.5;

interface Pose extends Required<Pick<RoomItemRecord, 'position' | 'scaleRatio' | 'scaleX'>> {
  character: 'Character_Doravi' | 'Character_Robin' | 'Character_Rudur' | 'Character_Ravadu';
}

const photoLineUp: readonly Pose[] = [
  { character: 'Character_Doravi', position: { x: 91, y: -75 }, scaleRatio: 1.05, scaleX: -1 },
  { character: 'Character_Robin', position: { x: -118, y: -64 }, scaleRatio: 1.04, scaleX: 1 },
  { character: 'Character_Rudur', position: { x: -9, y: -67 }, scaleRatio: 1.16, scaleX: 1 },
  { character: 'Character_Ravadu', position: { x: -72, y: -54 }, scaleRatio: 0.95, scaleX: 1 },
];

/** Arranges the characters and takes their picture. Those who aren't in the room are missing from it, too. */
async function takePhoto(lineUp: readonly Pose[]): Promise<void> {
  for (const { character, position, scaleRatio, scaleX } of lineUp) {
    globalEvents.emit(
      RoomSceneEvents.GET_CHARACTER,
      Number(items[character]),
      (found: characterItemMetaComponent) => {
        if (found.data) Object.assign(found.data, { position: { ...position }, scaleRatio, scaleX });
        found.updateState();
      },
    );
  }
  globalEvents.emit(RoomEvents.SORT_ITEMS);
  await launch('launchChristmasPhotoChain');
}

const placePortrait = (itemId: number | string, options: PlacementOptions = {}): void =>
  globalEvents.emit(RoomEvents.PLACE_ITEM, Number(itemId), {
    ...options,
    applied: true,
    dontShowControlsPanel: true,
  });

const findCoveredPortrait = ({ itemsManager }: StoryStage) =>
  itemsManager?.getItemInRoomByConfigId(Number(items.House_Sheikh_Room_ClosedPortrait_1));

/** Shows the portrait in the place of the covered one. */
function uncoverPortrait(stage: StoryStage): void {
  const covered = findCoveredPortrait(stage);
  if (!covered) return;
  const { scaleX: x = 1, scaleY: y = 1, scaleRatio } = covered.data ?? {};
  placePortrait(items.House_Sheikh_Room_OpenPortrait_1, {
    placeItemInStorage: covered.data ?? false,
    updatePosition: { position: covered.node.position, scale: { x, y, scaleRatio } },
  });
}

/** Lets the bath scene do what one of the `BathSceneEvents` says. */
const bath = (waiter: StoryStage, event: string, { taskId }: StoryTask = {}): Promise<void> =>
  firstAnswer({ waiter, event, limit: BATH_TIMEOUT, question: (onEnd) => [{ taskId, onEnd }] });

/** Starts `launcher` at once; the painting appears a little later. */
const paint =
  (launcher: keyof Launchers): StoryScene =>
  (task, stage) => {
    stage.scheduleOnce(() => changeScenery(task), 2);
    return launch(launcher);
  };

/** Scenes that need more from the room than the scripts provide. */
export const ownScenes = {
  startSnowBallGame: async ({ taskId }) => {
    blockInput(true);
    // The first fight is task 5, the second one task 16.
    const fight = taskId && taskId < 8 ? 'fight1' : 'fight2';
    await ask(RoomSceneEvents.START_SNOWBALL_FIGHT, (done) => [fight, done]);
    blockInput(false);
  },
  takeNewYearPhoto: () => takePhoto(photoLineUp),
  // The sheikh's gift is a portrait. It is covered at first, and the next scene uncovers it.
  startTakeRewardDialog: async (_task, stage) => {
    // The portrait is there already if the game was closed during the dialog.
    if (!findCoveredPortrait(stage)) placePortrait(items.House_Sheikh_Room_ClosedPortrait_1);
    await pauseWith(stage, PORTRAIT_PAUSE);
    await launch('launchTakeRewardDialog');
  },
  startSeeRewardDialog: async (_task, stage) => {
    uncoverPortrait(stage);
    await pauseWith(stage, PORTRAIT_PAUSE);
    await launch('launchSeeRewardDialog');
  },
  chaletInsideMonsterScene: async (task, stage) => {
    hideInterface();
    const dialogName = 'dialog_chalet_inside_wait_robin_part1';
    await ask(DialogEvents.EXECUTE, (cb) => [{ dialogName, cb }]);
    globalEvents.emit(ActionTasks.COMPOSITE_ITEMS, { taskId: task.taskId });
    await changeFixedParts(task, stage);
    await launch('launchChaletInsideMonsterScene');
  },
  startSecondCleanDialog: async (task, _stage, end) => {
    // Task 1 only changes fixed parts, so this is the room's first real cleaning.
    await ask(ActionTasks.FIRST_CLEANING, (onEnd) => [{ taskId: task.taskId, onEnd }]);
    // The scenery fades after the task has ended.
    end();
    changeScenery(task);
  },
  startBeginWorkDialog: paint('launchBeginWorkDialog'),
  startContinueWorkDialog: paint('launchContinueWorkDialog'),
  startFinishWorkDialog: (task, stage) => {
    // Called when the painter begins; the painting appears a little later.
    const itemNeutralUpdate = (): void => stage.scheduleOnce(() => changeScenery(task), 2.5);
    return launch('launchFinishWorkDialog', (onEnd) => [{ onEnd, itemNeutralUpdate }]);
  },
  captainCutTape: async (task, stage) => {
    clearTheStage();
    await pauseWith(stage, 0.1);
    const showWithoutRibbon = (): void => {
      changeScenery(task);
      void changeFixedParts(task, stage);
    };
    await launch('launchCaptainCutTapeTask', (onEnd) => [onEnd, showWithoutRibbon]);
  },
  startRunBathDialog: async (_task, stage) => {
    clearTheStage();
    await bath(stage, BathSceneEvents.RUN_BATH);
    await launch('launchRunBathDialog');
  },
  startPlaceCandlesDialog: async (task, stage) => {
    clearTheStage();
    await bath(stage, BathSceneEvents.CHECK_TASK, task);
    // The player first sees the candles.
    await pauseWith(stage, 3);
    await launch('launchPlaceCandlesDialog');
  },
  startDoraviRelaxDialog: async (task, stage) => {
    clearTheStage();
    globalEvents.emit(RoomEvents.SHOW_CHARACTERS, false);
    await bath(stage, BathSceneEvents.CHECK_TASK, task);
    await launch('launchDoraviRelaxDialog');
  },
  startBrooksGardenFountain: async (_task, stage) => {
    blockInput(true);
    globalEvents.emit(ActionTasks.START_FOUNTAIN);
    await pauseWith(stage, 2.5);
    blockInput(false);
  },
} satisfies Record<string, StoryScene>;
