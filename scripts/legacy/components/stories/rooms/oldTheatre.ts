import { OldTheatreSceneMetaComponent } from '#scripts/meta/components/rooms/OldTheatreSceneMetaComponent';
import { at } from '../actors';
import { act, aside, gather, hide, join, open, pause, scenery } from '../cues';
import type { Cue, Story } from '../Story';

const Doravi = at(21, -59, 0.98, -1);
const Robin = at(92, -49, 0.98, -1);
const Margo = at(-87, -62, 1.02, 1);
const Diego = at(-173, -44, 0.95, 1);
const Amber = at(-152, -50, 0.95, -1);
const Eve = at(-112, -66, 0.94, 1);
const lastRehearsal = {
  Doravi: at(61, -59, 0.98, -1),
  Robin: at(132, -49, 0.98, -1),
  Margo: at(-117, -62, 1.02, 1),
  Amber: at(197, -51, 0.96, 1),
  Eve: at(5, -70, 0.96, -1),
};
/** Other places of these three. */
const secondPlace = {
  Margo: at(-35, -54, 0.97, -1),
  Amber: at(157, -51, 0.96, 1),
  Eve: at(-79, -70, 0.96, -1),
};
const thirdPlace = { Eve: at(-35, -70, 0.96, -1) };

const stage = (change: (theatre: OldTheatreSceneMetaComponent) => unknown): Cue =>
  scenery(OldTheatreSceneMetaComponent, change);
const lightsOut = stage((theatre) => theatre.blackout(true));
const lightsOn = stage((theatre) => theatre.blackout(false));
const fright = aside(act('Robin', 'panicStart', 'panicIdle', 'panicEnd'));

export const oldTheatre: Story = {
  steps: {
    1: { before: open({ Doravi, Robin, Margo }), play: 'dialog_theatre_beginning' },
    2: { when: { group: 1 }, play: ['dialog_theatre_cleaning_part1', 'dialog_theatre_cleaning_part2'] },
    3: { when: { group: 2 }, play: 'dialog_theatre_old_backstage' },
    4: { when: { group: 3 }, play: 'dialog_theatre_old_ladder' },
    5: { when: { group: 5 }, play: 'dialog_theatre_stage_floor' },
    6: {
      when: { group: 6 },
      before: gather({ Doravi, Robin, Margo: secondPlace.Margo, Amber }),
      play: 'dialog_theatre_new_ladder',
    },
    7: {
      when: { group: 7 },
      before: gather({ Doravi, Robin, Margo: secondPlace.Margo, Amber: secondPlace.Amber }),
      play: [
        'dialog_theatre_first_decorations_part1',
        join('Eve', Eve),
        'dialog_theatre_first_decorations_part2',
      ],
    },
    8: {
      when: { group: 8 },
      before: gather({ Doravi, Robin, Margo, Amber: secondPlace.Amber, Eve: thirdPlace.Eve }),
      play: [
        lightsOut,
        'dialog_theatre_first_rehearsal_part1',
        lightsOn,
        'dialog_theatre_first_rehearsal_part2',
      ],
    },
    9: { when: { group: 9 }, play: 'dialog_theatre_walls', after: hide('Margo', 'Amber', 'Eve') },
    10: { when: { group: 10 }, play: 'dialog_theatre_walls_decor' },
    11: {
      when: { group: 12 },
      play: [lightsOut, fright, act('Doravi', 'lookAround'), lightsOn, 'dialog_theatre_new_chairs'],
    },
    12: { when: { group: 14 }, play: 'dialog_theatre_light' },
    13: {
      when: { group: 15 },
      before: gather({ Doravi, Robin, Margo, Amber: secondPlace.Amber, Eve: thirdPlace.Eve }),
      play: ['dialog_theatre_second_decorations_part1', 'dialog_theatre_second_decorations_part2'],
    },
    14: {
      when: { group: 16 },
      before: gather({ Doravi, Robin, Margo, Amber: secondPlace.Amber, Eve: thirdPlace.Eve }),
      play: [
        lightsOut,
        'dialog_theatre_second_rehearsal_part1',
        lightsOn,
        'dialog_theatre_second_rehearsal_part2',
      ],
    },
    15: { when: { group: 19 }, play: 'dialog_theatre_balcony_door' },
    16: { when: { group: 21 }, play: [aside(lightsOut, pause(1), lightsOn), 'dialog_theatre_posters'] },
    17: { when: { group: 22 }, play: 'dialog_theatre_columns' },
    18: { when: { group: 24 }, play: 'dialog_theatre_last_decorations' },
    19: {
      when: { group: 25 },
      before: gather(lastRehearsal),
      play: [
        lightsOut,
        'dialog_theatre_last_rehearsal_part1',
        stage((theatre) => theatre.diegoFallStart()),
        aside(act('Margo', 'idleAction')),
        aside(act('Amber', 'joy')),
        aside(act('Eve', 'jump', 'jump')),
        fright,
        act('Doravi', 'lookAround'),
        lightsOn,
        'dialog_theatre_last_rehearsal_part2',
      ],
    },
    20: {
      when: { group: 26 },
      before: [stage((theatre) => theatre.diegoHide()), gather({ Doravi, Robin, ...secondPlace, Diego })],
      play: 'dialog_theatre_ending',
      after: hide('Diego'),
    },
    21: { when: 'finished', leaves: true },
  },
};
