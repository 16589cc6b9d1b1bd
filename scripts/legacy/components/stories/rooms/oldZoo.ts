import { at } from '../actors';
import { gather, hide, open } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-84.6, -82.7, 1.28, 1);
const Robin = at(-165, -87.6, 1.38, 1);
const Ravadu = at(55.7, -21.7, 0.95, -1);

export const oldZoo: Story = {
  steps: {
    1: {
      before: open({ Robin, Doravi, Ravadu }),
      play: 'dialog_zoo_beginning',
      after: hide('Ravadu'),
    },
    2: { when: { group: 2 }, play: 'dialog_zoo_cleaning' },
    3: { when: { group: 4 }, play: 'dialog_zoo_tiger_dirt' },
    4: { when: { group: 5 }, play: 'dialog_zoo_tiger_dirty_water' },
    5: { when: { group: 8 }, play: 'dialog_zoo_tiger_clean_water' },
    6: { when: { group: 9 }, play: 'dialog_zoo_tiger' },
    7: { when: { group: 10 }, play: 'dialog_zoo_tiger_food_bowl' },
    8: { when: { group: 11 }, play: 'dialog_zoo_tiger_food' },
    9: { when: { group: 13 }, play: 'dialog_zoo_peacock_food' },
    10: { when: { group: 15 }, play: 'dialog_zoo_peacock_food_bowl' },
    11: { when: { group: 17 }, play: 'dialog_zoo_peacock_fountain' },
    12: { when: { group: 18 }, play: 'dialog_zoo_panda_fence' },
    13: { when: { group: 20 }, play: 'dialog_zoo_panda_bamboo' },
    14: { when: { group: 21 }, play: 'dialog_zoo_panda_toys' },
    15: { when: { group: 23 }, play: 'dialog_zoo_shop_roof' },
    16: {
      when: { group: 24 },
      before: gather({ Robin, Doravi, Ravadu }),
      play: 'dialog_zoo_shop',
    },
    17: { when: { group: 25 }, play: 'dialog_zoo_souvenirs' },
    18: { when: { group: 26 }, play: 'dialog_zoo_lights' },
    19: { when: { group: 28 }, play: ['dialog_zoo_ending_part1', hide('Ravadu'), 'dialog_zoo_ending_part2'] },
    20: { when: 'finished', leaves: true },
  },
};
