import { globals } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { config } from '#scripts/configs/config';
import type { RoomItemRecord } from '../../meta/items/RoomItemRecord';
import { RoomEvents } from '../../meta/RoomEvents';
import { userStorage } from '../../saved-data/userStorage';
import { find, take } from '../actors';
import { act, aside, enter, exit, pause, playOnce, tell } from '../cues';
import type { Cue } from '../Story';
import { clearStage, type Launcher, scenePart, taskScene } from '../taskScene';

/** Puts Tom beside the easel, facing it. Without an easel he paints where he is. */
const stepToEasel: Cue = () => {
  const { itemGroups } = config.meta;
  const easels = userStorage.findRoomItemsByGroup(globals.currentRoom?.uid ?? '', Number(itemGroups.easel));
  const easel = (Object.values(easels) as RoomItemRecord[]).find(({ inStorage }) => !inStorage);
  const tom = find('Tom');
  if (!easel?.position || !tom) return;
  const { position, scaleRatio = 1, scaleX = 1 } = easel;
  take('Tom', {
    position: { x: position.x + 125 * scaleRatio * scaleX, y: position.y - 35 * scaleRatio },
    scaleRatio,
    scaleX: Math.abs(tom.data?.scaleX ?? 1) * (scaleX > 0 ? -1 : 1),
  });
  tell(RoomEvents.SORT_ITEMS)();
};

const tomPaints: readonly Cue[] = [
  enter('Tom'),
  tell(InterfaceEvents.PLAY_SOUND, 'tomPainting'),
  stepToEasel,
  () => playOnce('Tom', ['paint']),
  aside(pause(2), tell(InterfaceEvents.PLAY_SOUND, 'tomPaintingEee')),
  () => playOnce('Tom', ['joy']),
  aside(act('Tom', 'idle')),
];

/** Tom leaves when the task is done. */
const paintAndTalk =
  (dialogName: string): Launcher =>
  (onEnd) =>
    taskScene(
      clearStage,
      ...tomPaints,
      dialogName,
    )(() => {
      onEnd?.();
      exit('Tom')();
    });

interface FinishedWork {
  onEnd?: () => void;
  /** Called when Tom begins to paint. The picture appears some seconds later. */
  itemNeutralUpdate: () => void;
}

export const garretScenes = {
  /** For other scenes, which may go on with a dialog. Not used yet. */
  tomPainting: scenePart(...tomPaints),
  launchFirstCleanDialog: taskScene(enter('Eve'), 'dialog_artistgarret_first_clean'),
  launchDestroyWallDialog: taskScene('dialog_artistgarret_destroy_wall'),
  launchBeginWorkDialog: paintAndTalk('dialog_artistgarret_begin_work'),
  launchContinueWorkDialog: paintAndTalk('dialog_artistgarret_continue_work'),
  launchFinishWorkDialog: ({ onEnd, itemNeutralUpdate }: FinishedWork): Promise<void> =>
    taskScene(
      clearStage,
      enter('Eve', 'Tom'),
      'dialog_artistgarret_before_finish_work',
      itemNeutralUpdate,
      ...tomPaints,
    )(onEnd),
};
