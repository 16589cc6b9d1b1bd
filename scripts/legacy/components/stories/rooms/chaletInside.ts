import { ChaletInsideSceneMetaComponent } from '#scripts/meta/components/rooms/ChaletInsideSceneMetaComponent';
import { RoomEvents } from '../../meta/RoomEvents';
import { at, find, take } from '../actors';
import {
  aside,
  calm,
  freeze,
  gather,
  hide,
  pause,
  place,
  playOnce,
  pose,
  scenery,
  startle,
  stopThinking,
  tell,
  think,
} from '../cues';
import type { Cue, Story } from '../Story';

const pair = { Doravi: at(166, -88, 1.6, 1), Robin: at(-166, -88, 1.6, 1) };
const centre = at(0, -88, 1.6, 1);

const blackout = (isOn: boolean): Cue =>
  scenery(ChaletInsideSceneMetaComponent, (room) => room.blackout(isOn));
const showKey = (isShown: boolean): Cue =>
  scenery(ChaletInsideSceneMetaComponent, (room) => room.showKey(isShown));

const thaw: Cue = async () => {
  const doravi = find('Doravi');
  if (!doravi) return;
  // A hidden character can't play animations.
  doravi.node.active = true;
  doravi.clearLockedData();
  await playOnce('Doravi', ['freezingEnd']);
  doravi.animateApprove();
  take('Doravi', pair.Doravi);
};

export const chaletInside: Story = {
  steps: {
    1: {
      play: [startle('Doravi'), think('Robin'), 'dialog_chalet_inside_start'],
      after: [calm('Doravi'), stopThinking('Robin')],
    },
    2: { when: { group: 1 }, play: 'dialog_chalet_inside_first_cleaning' },
    3: { when: { group: 2 }, play: 'dialog_chalet_inside_after_group2' },
    4: { when: { group: 3 }, play: 'dialog_chalet_inside_remove_books' },
    5: { when: { group: 4 }, play: 'dialog_chalet_inside_walls' },
    6: { when: { group: 5 }, before: gather(pair), play: 'dialog_chalet_inside_old_man' },
    7: { when: { group: 6 }, before: gather(pair), play: 'dialog_chalet_inside_woman' },
    8: {
      when: { group: 8 },
      play: [
        pose({ Robin: pair.Robin, Doravi: at(166, -88, 1.6, -1) }),
        aside(
          () => playOnce('Doravi', ['freezingStart']),
          freeze('Doravi', 'freezingIdle', { isMovingLocked: true }),
        ),
        'dialog_chalet_inside_after_group8',
      ],
    },
    9: { when: { group: 9 }, play: 'dialog_chalet_inside_repair_fireplace' },
    10: { when: { group: 10 }, play: [pose(pair), 'dialog_chalet_inside_check_chest'] },
    11: {
      when: { group: 11 },
      play: [blackout(false), pose({ Robin: pair.Robin }), aside(thaw), 'dialog_chalet_inside_fire'],
    },
    12: {
      when: { group: 12 },
      play: [pose(pair), startle('Doravi'), think('Robin'), 'dialog_chalet_inside_camera'],
      after: [calm('Doravi'), stopThinking('Robin')],
    },
    13: { when: { group: 13 }, play: 'dialog_chalet_inside_ceiling' },
    14: {
      when: { group: 15 },
      before: gather({ Doravi: at(0, -88, 1.6, -1), Robin: at(-240, -88, 1.6, -1) }),
      play: [showKey(true), 'dialog_chalet_inside_table_garbage'],
      after: showKey(false),
    },
    15: { when: { group: 17 }, play: 'dialog_chalet_inside_lamp' },
    16: { when: { group: 21 }, play: 'dialog_chalet_inside_after_group21' },
    17: { when: { group: 22 }, play: 'dialog_chalet_inside_tea_table' },
    18: {
      when: { group: 23 },
      before: [pose({ Doravi: pair.Doravi, Robin: centre }), startle('Doravi'), think('Robin'), pause(2)],
      play: 'dialog_chalet_inside_open_chest',
      after: [calm('Doravi'), stopThinking('Robin')],
    },
    19: {
      when: { group: 24 },
      play: [pose({ Doravi: pair.Doravi, Robin: centre }), 'dialog_chalet_inside_read_about_stone'],
    },
    20: { when: { group: 25 }, play: [pose(pair), 'dialog_chalet_inside_new_chest'] },
    21: { when: { group: 27 }, play: 'dialog_chalet_inside_lighting' },
    22: { when: { group: 28 }, play: 'dialog_chalet_inside_record' },
    23: {
      when: { group: 29 },
      before: gather({ Doravi: centre, Robin: pair.Robin }),
      play: 'dialog_chalet_inside_gramophone',
    },
    24: {
      when: { group: 30 },
      play: [
        pose({ Doravi: centre, Robin: pair.Robin }),
        // The second `true` keeps the music on when the room is updated during the dialog.
        scenery(ChaletInsideSceneMetaComponent, (room) => room.activateGramophone(true, true)),
        'dialog_chalet_inside_music_part1',
        blackout(true),
        'dialog_chalet_inside_music_part2',
      ],
    },
    25: {
      when: { group: 31 },
      play: [
        pose({ Doravi: at(190, -88, 1.6, -1) }),
        aside(
          () => playOnce('Doravi', ['surpriseStart']),
          freeze('Doravi', 'surpriseIdle', { isMovingLocked: true }),
        ),
        place({ Robin: at(-190, -88, 1.6, 1) }, { isForced: true }),
        think('Robin'),
        'dialog_chalet_inside_monster',
      ],
      after: [hide('Robin'), stopThinking('Robin')],
    },
    // The fireplace burns again.
    26: { when: { task: 36 }, after: blackout(false) },
    27: { when: { group: 33 }, play: 'dialog_chalet_inside_after_group33' },
    28: { when: { group: 34 }, play: 'dialog_chalet_inside_curtains' },
    29: {
      when: { group: 35 },
      play: [tell(RoomEvents.ANIMATE_APPROVAL), 'dialog_chalet_inside_open_left_cupboard'],
    },
    30: {
      when: { group: 36 },
      play: [tell(RoomEvents.ANIMATE_APPROVAL), 'dialog_chalet_inside_open_right_cupboard'],
    },
    31: { when: { group: 37 }, play: 'dialog_chalet_inside_open_take_skies' },
    32: { when: { group: 38 }, play: 'dialog_chalet_inside_after_group38' },
    33: { when: { group: 39 }, play: 'dialog_chalet_inside_armchair' },
    34: { when: 'finished', leaves: true },
  },
};
