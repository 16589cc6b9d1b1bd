import { at } from '../actors';
import { fadeTaskParts, gather, hide } from '../cues';
import type { Story } from '../Story';

const Doravi = at(51, -111, 1.63, -1);
const Robin = at(167, -100, 1.61, -1);
const Eve = at(-225, -159, 1.67, 1);
const Annette = at(-316, -106, 1.63, 1);

/** William only speaks in dialogs. Should the room ever show him, he leaves when he has spoken. */
const williamLeaves = hide('William');

export const kindergarten: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin, Eve, Annette }), play: 'kindergarten_beginning' },
    2: { when: { group: 1 }, play: 'kindergarten_cleaning' },
    3: { when: { group: 2 }, play: 'kindergarten_old_curtains' },
    3.1: { when: { task: 3 }, after: fadeTaskParts(3) },
    4: { when: { group: 4 }, play: 'kindergarten_walls' },
    5: { when: { group: 5 }, play: 'kindergarten_old_toys' },
    6: { when: { group: 6 }, play: 'kindergarten_floor' },
    7: { when: { group: 7 }, play: 'kindergarten_easel' },
    8: {
      when: { group: 8 },
      play: ['kindergarten_house_part1', 'kindergarten_house_part2'],
      after: williamLeaves,
    },
    9: { when: { group: 9 }, play: 'kindergarten_lockers' },
    10: { when: { group: 12 }, play: 'kindergarten_table_decor' },
    11: { when: { group: 13 }, play: 'kindergarten_shelf' },
    12: { when: { group: 14 }, play: 'kindergarten_shelf_full' },
    13: { when: { group: 16 }, play: 'kindergarten_ceiling' },
    14: { when: { group: 18 }, play: 'kindergarten_wall_decor' },
    15: {
      when: { group: 20 },
      play: ['kindergarten_curtains_part1', 'kindergarten_curtains_part2'],
      after: williamLeaves,
    },
    16: { when: { group: 22 }, play: 'kindergarten_plant' },
    17: { when: { group: 23 }, play: 'kindergarten_toy' },
    18: { when: 'finished', leaves: true },
  },
};
