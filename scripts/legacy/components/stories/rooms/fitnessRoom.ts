import { at } from '../actors';
import { fadeTaskParts, gather, hide, join } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-292, -185.5, 2.02, 1);
const Robin = at(-171, -168.5, 2.01, 1);
const William = at(140, -149, 1.88, -1);
const Kiana = at(374, -196, 1.98, -1);
const Surfer = at(280.5, -172, 1.96, -1);
const Emily = at(136.5, -185, 1.89, 1);

export const fitnessRoom: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin, William }), play: 'fitness_room_beginning' },
    2: { when: { group: 1 }, play: 'fitness_room_cleaning' },
    3: { when: { group: 2 }, play: ['fitness_room_weights_par1', 'fitness_room_weights_par2'] },
    4: {
      when: { group: 3 },
      play: [fadeTaskParts(5), 'fitness_room_open_door'],
    },
    5: {
      when: { group: 4 },
      before: gather({ Doravi, Robin, William, Surfer }),
      play: 'fitness_room_repair',
      after: hide('William'),
    },
    6: {
      when: { group: 5 },
      before: gather({ Doravi, Robin, Surfer }),
      play: ['fitness_room_light_part1', join('Emily', Emily), 'fitness_room_light_part2'],
    },
    7: { when: { group: 6 }, play: 'fitness_room_decor_wall' },
    8: { when: { group: 7 }, play: 'fitness_room_logo' },
    9: { when: { group: 8 }, play: 'fitness_room_cardio', after: hide('Surfer') },
    10: {
      when: { group: 9 },
      before: gather({ Doravi, Robin, Emily, Kiana }),
      play: 'fitness_room_conditioner',
    },
    11: {
      when: { group: 10 },
      before: gather({ Doravi, Robin, Emily, Kiana, Surfer }),
      play: 'fitness_room_mats',
    },
    12: { when: { group: 11 }, play: 'fitness_room_inventory', after: hide('Emily') },
    13: { when: { group: 12 }, play: 'fitness_room_bar' },
    14: { when: { group: 13 }, play: 'fitness_room_items_bar' },
    15: {
      when: { group: 14 },
      before: gather({ Doravi, Robin, William, Kiana, Surfer }),
      play: 'fitness_room_table',
    },
    16: { when: { group: 15 }, play: 'fitness_room_items_table' },
    17: { when: 'finished', leaves: true },
  },
};
