import { at } from '../actors';
import { gather, hide, join, open } from '../cues';
import type { Story } from '../Story';

/** Rudur's place until Doravi comes. */
const besideRobin = at(25, -130, 1, 1);
const Robin = at(231, -165, 1.21, -1);
const Vincent = at(-75, -157, 1.18, -1);
const Chicken = at(-61, -261, 1.25, -1);

export const farmYard: Story = {
  steps: {
    1: { before: open({ Robin, Rudur: besideRobin }), play: 'dialog_farm_yard_beginning' },
    2: {
      when: { group: 1 },
      before: gather({ Robin, Rudur: besideRobin, Vincent }),
      play: 'dialog_farm_yard_trash',
    },
    3: { when: { group: 2 }, play: 'dialog_farm_yard_road' },
    4: { when: { group: 3 }, play: 'dialog_farm_yard_barn', after: hide('Rudur') },
    5: { when: { group: 5 }, play: [join('Doravi', besideRobin), 'dialog_farm_yard_barn_install'] },
    6: { when: { group: 6 }, play: 'dialog_farm_yard_tractor' },
    7: { when: { group: 7 }, play: 'dialog_farm_yard_hay' },
    8: { when: { group: 8 }, play: 'dialog_farm_yard_old_scarecraw' },
    9: { when: { group: 9 }, play: 'dialog_farm_yard_new_scarecraw' },
    10: { when: { group: 10 }, play: 'dialog_farm_yard_old_fence' },
    11: { when: { group: 11 }, play: 'dialog_farm_yard_fence' },
    12: { when: { group: 12 }, play: 'dialog_farm_yard_grass' },
    13: { when: { group: 13 }, play: 'dialog_farm_yard_chicken_house' },
    14: {
      when: { group: 14 },
      play: [gather({ Robin, Doravi: besideRobin, Vincent, Chicken }), 'dialog_farm_yard_chicken'],
    },
    15: { when: { group: 15 }, play: 'dialog_farm_yard_old_tools' },
    16: { when: { group: 18 }, play: 'dialog_farm_yard_tools' },
    17: { when: { group: 20 }, play: 'dialog_farm_yard_food' },
    18: { when: { group: 23 }, play: 'dialog_farm_yard_vane' },
    19: { when: { group: 24 }, play: 'dialog_farm_yard_ladder' },
    20: { when: { group: 26 }, play: 'dialog_farm_yard_apples' },
    21: { when: { group: 27 }, play: 'dialog_farm_yard_table', after: hide('Vincent') },
    22: { when: { group: 28 }, play: [join('Vincent', Vincent), 'dialog_farm_yard_ending'] },
    23: { when: 'finished', leaves: true },
  },
};
