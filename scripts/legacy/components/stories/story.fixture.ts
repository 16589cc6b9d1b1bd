import { globalEvents, globals, Node } from '@quorvane/stage';
import { vi } from 'vitest';
import { scripts } from '#assets/dialogs/form/scripts';
import type { DialogRequest } from '#scripts/common/DialogEvents';
import { config } from '#scripts/configs/config';
import type { HideRequest } from '../interface/HudRequest';
import type { RoomKey } from '../room-scene/currentRoom';
import { done, openRoom } from '../room-scene/room.fixture';
import type { RoomState, SavedData } from '../saved-data/SavedData';
import { wait } from './cues';
import { tutorialMetaHelper } from './tutorialMetaHelper';

export const allTasksOf = (key: RoomKey) =>
  done(...Object.keys(config.meta.roomsConfig[config.meta.rooms[key]].tasks).map(Number));

/** A room that is decorated and rewarded, with the next room open. */
export const finished = (key: RoomKey): Partial<RoomState> => ({
  tasks: allTasksOf(key),
  firstCleanComplete: true,
  tasksComplete: true,
  tasksHalfAwardReceived: true,
  tasksAwardReceived: true,
  openNewRoomTaskCompleted: true,
});

/** A stand-in for any character. Its animations are over at once. */
const actor = () => ({
  data: { scaleX: 1, lockedData: {} },
  node: new Node('actor'),
  isAlwaysHidden: false,
  // Startled, as the cue `recover` only calms characters who are.
  getCurrentAnimationName: () => 'surpriseIdle',
  animateCustom(_name: string, _isLooped: boolean, onEnd?: () => void) {
    if (onEnd) queueMicrotask(onEnd);
  },
  ...Object.fromEntries(
    [
      'animateIdle',
      'animateSurpriseStart',
      'animateSurpriseEnd',
      'animateApprove',
      'clearLockedData',
      'showCharacter',
      'updateState',
      'setSkin',
      'animateCustomLoop',
    ].map((name) => [name, vi.fn()]),
  ),
});

const lengths = new Map(
  Object.values(scripts)
    .flat()
    // A dialog without words still waits for a tap.
    .map(({ name, lines }) => [name, lines.length || 1]),
);
/** Number of lines of a dialog that only a test has. */
const LONG_DIALOG = 20;

/** Opens a room whose story can be told. */
export async function openStory(key: RoomKey, state: Partial<RoomState> = {}, player: SavedData = {}) {
  const game = await openRoom(key, state, player);
  const told: string[] = [];
  const controls = {
    /** While this is on, the player taps through every dialog. Otherwise a dialog never ends. */
    tapping: { isOn: true },
    /** Whether the interface is shown, and how many `seconds` it takes to come back. */
    hud: { isShown: true, seconds: 0 },
  };
  const { hud } = controls;
  game.services['tutorialMetaHelper'] = tutorialMetaHelper;
  game.services['EventGameManager'] = { getEventByName: () => null };
  game.services['WindowManager'] = { getCurrentWindow: () => null, once: () => {} };
  game.listen('interface:hide', ({ onEnd }: HideRequest) => {
    hud.isShown = false;
    onEnd?.();
  });
  game.listen('interface:show', async ({ onEnd }: HideRequest) => {
    if (hud.seconds > 0) await wait(hud.seconds);
    hud.isShown = true;
    onEnd?.();
  });
  game.listen('executeDialog', ({ dialogName, cb, stepCb, onTextEnd }: DialogRequest) => {
    told.push(dialogName);
    if (!controls.tapping.isOn) return;
    const length = lengths.get(dialogName) ?? LONG_DIALOG;
    for (let row = 0; row < length; row++) {
      if (row > 0) stepCb?.(row);
      onTextEnd?.(row + 1);
    }
    queueMicrotask(() => cb?.());
  });
  const cast: Record<number, ReturnType<typeof actor>> = {};
  return {
    ...game,
    /** Names of the dialogs that have begun, in this order. */
    told,
    ...controls,
    /** The characters whom the story has asked for, by item id. */
    cast,
    /** Answers requests for characters; without this the room has none. */
    invite() {
      game.listen('roomCharacters:getCharacter', (id: number, answer: (one: object) => void) => {
        cast[id] ??= actor();
        answer(cast[id]);
      });
    },
    /** The number of the story's next step, as saved in the room; 0 before the story has begun. */
    counter: () => game.room.roomTutorialStep ?? 0,
    /** Plays everything that is due, for at most `seconds`. */
    async tell(seconds = 60) {
      tutorialMetaHelper.checkTutorial();
      for (let passed = 0; passed < seconds && globals['checkingTutorial']; passed += 0.1)
        await game.play(0.1);
    },
    emit: (event: string, ...args: unknown[]) => globalEvents.emit(event, ...args),
  };
}

export type TestStory = Awaited<ReturnType<typeof openStory>>;
