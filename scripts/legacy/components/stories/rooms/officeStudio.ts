import { director, globals } from '@quorvane/stage';
import { blockInput, finished } from '#scripts/common/ask';
import { DialogEvents } from '#scripts/common/DialogEvents';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { MainGameParams } from '#scripts/merge-game/configs/main/MainGameParams';
import { OfficeStudioSceneMetaComponent } from '#scripts/meta/components/rooms/OfficeStudioSceneMetaComponent';
import { onScreen } from '../../meta/items/AnimatedItem';
import { RoomEvents } from '../../meta/RoomEvents';
import { userStorage } from '../../saved-data/userStorage';
import { type Actor, find } from '../actors';
import { hasTutorial } from '../conditions';
import { act, aside, freeze, keep, lock, playOnce, pose, scenery, tell, unlock } from '../cues';
import { besideButton, leadTo, leadToTask, openJournal } from '../lead';
import type { Cue, Story } from '../Story';
import { talk } from '../talk';

/** Target id of the button that leads to the board. */
const PLAY_BUTTON = -9;

/** Target id, in the tasks window, of the tasks that are work and not furniture. */
const WORK = 11;

const besideTheLamp = { x: -33, y: -95 };

const idle =
  (actor: Actor): Cue =>
  () =>
    find(actor)?.animateIdle();

const scare: Cue = () => {
  const lockedInitAnimation = { name: 'scareIdle', loop: true };
  keep('Doravi', 'scareStart', 'scareIdle')();
  lock('Doravi', { isInitAnimationLocked: true, isRandomAnimationLocked: true, lockedInitAnimation })();
};

const panic: Cue = () => {
  lock('Robin', { isMovingLocked: true, isLookingLocked: true })();
  void playOnce('Robin', ['panicStart']).then(freeze('Robin', 'panicIdle'));
};

/** Everybody turns to Robin, who panics if he doesn't yet. */
const lookToRobin: Cue = () => {
  const robin = find('Robin');
  if (!robin) return;
  tell(RoomEvents.LOOK_TO_POINT, true, robin.node.position)();
  if (robin.getCurrentAnimationName() !== 'panicIdle') keep('Robin', 'panicStart', 'panicIdle')();
};

/** Shows the player how to drag Doravi out of the way. */
const showWhereTo: Cue = () => {
  blockInput(false);
  const from = find('Doravi')?.node.position;
  if (!from) return;
  const position = onScreen(from);
  const toPosition = onScreen({ x: from.x + 300, y: from.y });
  tell(DialogEvents.SHOW_POINTER, { state: true, position, toPosition, duration: 1.5 })();
};

/**
 * Name of the saved parameter that keeps the hint from coming again: it sends the player to the board, and
 * would do so at every visit to the room.
 */
const LEVEL_UP_HINT_TOLD = 'levelUpHintTold';

/** Without Doravi or the lamp, nothing would report that she is safe, and the story would stop. */
const isInDanger = (): boolean =>
  Boolean(find('Doravi') && director.scene?.getComponentInChildren(OfficeStudioSceneMetaComponent));

export const officeStudio: Story = {
  sharedCounterStart: 0,
  steps: {
    0: {
      play: [
        tell(RoomSceneEvents.TUTORIAL_UPDATED),
        unlock('Doravi', 'Robin'),
        idle('Doravi'),
        pose({ Doravi: { position: besideTheLamp } }),
        tell(RoomEvents.LOOK_TO_POINT, true, besideTheLamp),
        idle('Robin'),
        pose({ Robin: { position: { x: -250, y: -84 } } }),
        talk('dialog_room1_new_start', {
          isUnskippable: true,
          fromLine: {
            3: scare,
            4: () => {
              panic();
              scenery(OfficeStudioSceneMetaComponent, (room) => room.breakLamp())();
            },
          },
        }),
      ],
      keepsHudHidden: true,
    },
    1: [
      { when: () => !isInDanger() },
      {
        play: [
          scenery(OfficeStudioSceneMetaComponent, (room) => room.startScene()),
          talk('dialog_room1_moving_doravi', { isUnskippable: true }),
          showWhereTo,
        ],
        movesOn: 'never',
        rests: true,
        keepsHudHidden: true,
      },
    ],
    2: {
      play: [
        unlock('Doravi'),
        keep('Doravi', 'scareStart', 'scareIdle'),
        lookToRobin,
        scenery(OfficeStudioSceneMetaComponent, (room) => finished((done) => room.endScene(done))),
        aside(act('Doravi', 'scareEnd')),
        unlock('Robin'),
        aside(act('Robin', 'panicEnd')),
        'dialog_room1_after_moving',
      ],
      keepsHudHidden: true,
    },
    // There are no steps 5 to 9.
    10: [
      // 11 is the counter during the second dialog below, where a visit may end.
      { formerNumbers: [3, 4, 11], when: 'cleaned' },
      {
        play: leadToTask({
          dialogs: ['dialog_room1_cleaning_1', 'dialog_room1_cleaning_2'],
          steps: [10, 11],
          target: WORK,
        }),
        keepsHudHidden: true,
      },
    ],
    12: { when: 'cleaned', play: 'dialog_room1_items_part_1', movesOn: 'atEnd' },
    // There are no steps 13 to 19.
    20: [
      {
        formerNumbers: [21, 22, 23, 24, 25, 26, 27, 28],
        when: [
          () => !hasTutorial('chest') && !userStorage.getParam(LEVEL_UP_HINT_TOLD),
          { resource: 'experienceLevel', atLeast: MainGameParams.minLevelForStorageTutorial },
        ],
        play: [
          () => userStorage.setParam(LEVEL_UP_HINT_TOLD, true),
          talk('dialog_room0_levelUp', {
            ...besideButton,
            anchor: 0,
            afterLine: { 1: leadTo('playMerge', PLAY_BUTTON) },
          }),
        ],
        movesOn: 'never',
        rests: true,
      },
      { when: { group: 3 }, play: 'dialog_room1_items_part_2', movesOn: 'atEnd' },
    ],
    // No step has the number 29. The others keep theirs, since saved games contain them.
    30: {
      formerNumbers: [31, 32, 33],
      setsCounter: true,
      when: { group: 4 },
      play: [
        // The player may have sent the characters out.
        () => {
          globals.hideRoomCharacters = false;
        },
        tell(RoomEvents.UPDATE_CHARACTERS, { isManual: true }),
        'dialog_room1_items_part_3',
      ],
      movesOn: 'atEnd',
    },
    34: {
      formerNumbers: [35, 36, 40, 41, 42],
      // Old saves may lack `tasksComplete` until the room's checks set it.
      when: ['finished', () => globals.currentRoom?.tasksComplete === true],
      play: 'dialog_40_firstclient',
      after: [openJournal, tell(RoomSceneEvents.TUTORIAL_UPDATED)],
      // The next room's story begins with this number.
      next: 50,
    },
  },
};
