import { CastleHallSceneMetaComponent } from '#scripts/meta/components/rooms/CastleHallSceneMetaComponent';
import { at } from '../actors';
import {
  act,
  aside,
  calm,
  freeze,
  gather,
  hide,
  join,
  keep,
  open,
  panic,
  pause,
  playOnce,
  scenery,
  startle,
  stopPanic,
  unlock,
} from '../cues';
import type { Story } from '../Story';

const Doravi = at(-173, -118, 1.49, 1);
const Robin = at(-273, -101, 1.48, 1);
const Margo = at(98, -25, 1.07, -1);
const Diego = at(120, -130, 1.56, -1);
const Raccoon = at(93, -101, 1.12, 1);

const calmDown = [stopPanic('Robin'), calm('Doravi')];

export const castleHall: Story = {
  steps: {
    1: {
      before: open({ Robin, Doravi, Diego: at(25.7, -103, 1.44, -1), Margo: at(110, -114.2, 1.44, -1) }),
      play: ['dialog_castle_hall_meeting_part1', hide('Margo', 'Diego'), 'dialog_castle_hall_meeting_part2'],
    },
    2: { when: { group: 1 }, play: 'dialog_castle_hall_cleaning_part1' },
    3: { when: { group: 2 }, play: 'dialog_castle_hall_furniture' },
    4: {
      when: { group: 3 },
      before: gather({ Robin, Doravi }),
      play: [
        'dialog_castle_hall_construction_part1',
        join('Margo', Margo),
        'dialog_castle_hall_construction_part2',
      ],
    },
    5: {
      when: { group: 4 },
      before: gather({ Robin, Doravi, Margo }),
      play: ['dialog_castle_hall_statue_part1', hide('Margo'), 'dialog_castle_hall_statue_part2'],
    },
    6: {
      when: { group: 5 },
      before: gather({ Robin, Doravi }),
      play: [
        'dialog_castle_hall_dust_part1',
        join('Diego', Diego),
        'dialog_castle_hall_dust_part2',
        hide('Diego'),
        'dialog_castle_hall_dust_part3',
      ],
    },
    7: {
      when: { group: 6 },
      before: gather({ Robin, Doravi }),
      play: [
        'dialog_castle_hall_design_part1',
        join('Margo', Margo),
        'dialog_castle_hall_design_part2',
        hide('Margo'),
        'dialog_castle_hall_design_part3',
      ],
    },
    8: {
      when: { group: 7 },
      before: gather({ Robin, Doravi }),
      play: [
        scenery(CastleHallSceneMetaComponent, (room) => room.breakTheVase()),
        panic('Robin'),
        startle('Doravi'),
        pause(3),
        'dialog_castle_hall_remove_statue',
      ],
      after: calmDown,
    },
    9: { when: { group: 8 }, play: 'dialog_castle_hall_vase' },
    10: {
      when: { group: 11 },
      before: gather({ Robin: { ...Robin, scaleX: -1 }, Doravi: { ...Doravi, scaleX: -1 } }),
      play: [
        aside(
          pause(1),
          panic('Robin'),
          startle('Doravi'),
          scenery(CastleHallSceneMetaComponent, (room) => room.activateArmor()),
        ),
        pause(3),
        'dialog_castle_hall_armor_part1',
        scenery(CastleHallSceneMetaComponent, (room) => room.deactivateArmor()),
        pause(2.5),
        join('Diego', Diego),
        keep('Diego', 'loudspeakerStart', 'loudspeakerIdle'),
        'dialog_castle_hall_armor_part2',
      ],
      after: [...calmDown, aside(act('Diego', 'loudspeakerEnd'), hide('Diego'))],
    },
    11: { when: { group: 12 }, play: 'dialog_castle_hall_discuss_diego' },
    12: { when: { group: 13 }, before: gather({ Robin, Doravi, Margo }), play: 'dialog_castle_hall_margo' },
    13: {
      when: { group: 14 },
      before: gather({ Robin, Doravi, Margo }),
      play: 'dialog_castle_hall_remove_armor',
      after: hide('Margo'),
    },
    14: { when: { group: 15 }, play: 'dialog_castle_hall_discuss_margo' },
    15: {
      when: { group: 17 },
      before: gather({ Robin, Doravi }),
      play: [
        'dialog_castle_hall_new_armor_part1',
        join('Margo', Margo),
        'dialog_castle_hall_new_armor_part2',
      ],
    },
    16: {
      when: { group: 18 },
      before: gather({ Robin, Doravi, Margo, Raccoon }),
      play: 'dialog_castle_hall_new_armor_part3',
    },
    17: { when: { group: 19 }, play: 'dialog_castle_hall_raccoon_meeting' },
    18: {
      when: { group: 20 },
      play: 'dialog_castle_hall_ending',
      after: [
        join('Diego', Diego),
        aside(
          () => playOnce('Diego', ['loudspeakerStart']),
          freeze('Diego', 'loudspeakerIdle', { isLookingLocked: true, isMovingLocked: true }),
        ),
      ],
    },
    19: {
      when: { group: 21 },
      before: gather({ Robin, Doravi, Margo, Raccoon, Diego }),
      play: 'dialog_castle_hall_ending_diego',
      // Unlocked first: his shouting is locked and saved, and would go on at the next visit.
      after: [unlock('Diego'), aside(() => playOnce('Diego', ['loudspeakerEnd']), hide('Diego'))],
    },
    20: {
      when: { group: 22 },
      before: gather({ Robin, Doravi, Margo, Raccoon }),
      play: 'dialog_castle_hall_ending_margo',
      after: hide('Robin', 'Doravi'),
    },
    21: { when: 'finished', leaves: true },
  },
};
