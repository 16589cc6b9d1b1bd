import { at } from '../actors';
import { gather, hide, open } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-109, -95, 1.73, 1);
const Robin = at(-227, -89, 1.7, 1);
const William = at(74, -89, 1.85, -1);

export const williamKitchen: Story = {
  steps: {
    1: { before: open({ Doravi, Robin, William }), play: 'william_kitchen_beginning' },
    2: { when: { group: 1 }, play: 'william_kitchen_trash' },
    3: { when: { group: 2 }, play: 'william_kitchen_cleaning' },
    4: { when: { group: 3 }, play: 'william_kitchen_floor' },
    5: { when: { group: 5 }, play: 'william_kitchen_ventilation', after: hide('William') },
    6: { when: { group: 7 }, play: 'william_kitchen_old_oven' },
    7: { when: { group: 8 }, before: gather({ Doravi, Robin, William }), play: 'william_kitchen_set' },
    8: { when: { group: 9 }, play: 'william_kitchen_sink' },
    9: { when: { group: 10 }, play: 'william_kitchen_old_tools' },
    10: { when: { group: 12 }, play: 'william_kitchen_fridge' },
    11: { when: { group: 13 }, play: ['william_kitchen_old_pans_part1', 'william_kitchen_old_pans_part2'] },
    12: { when: { group: 15 }, play: 'william_kitchen_walls' },
    13: { when: { group: 16 }, play: 'william_kitchen_ceiling' },
    14: { when: { group: 18 }, play: 'william_kitchen_pizza_oven' },
    15: { when: { group: 19 }, play: 'william_kitchen_new_oven' },
    16: { when: { group: 21 }, play: ['william_kitchen_spices_part1', 'william_kitchen_spices_part2'] },
    17: { when: { group: 22 }, play: 'william_kitchen_stove' },
    18: { when: { group: 24 }, play: 'william_kitchen_food' },
    19: { when: { group: 26 }, play: 'william_kitchen_watch' },
    20: { when: 'finished', leaves: true },
  },
};
