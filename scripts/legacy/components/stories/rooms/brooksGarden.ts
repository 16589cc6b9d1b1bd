import { at } from '../actors';
import { gather, hide, join, open } from '../cues';
import type { Story } from '../Story';

const Doravi = at(132, -102, 1.53, -1);
const Robin = at(6, -90, 1.53, -1);
const Ravadu = at(-148, -89, 1.55, 1);
const inFront = { Ravadu: at(-147, -116, 1.86, 1) };

export const brooksGarden: Story = {
  steps: {
    1: {
      before: open({ Doravi, Robin }),
      play: [
        'dialog_brooks_garden_beginning_part1',
        join('Ravadu', Ravadu),
        'dialog_brooks_garden_beginning_part2',
      ],
    },
    2: { when: { group: 1 }, play: 'dialog_brooks_garden_talking', after: hide('Ravadu') },
    3: { when: { group: 2 }, play: 'dialog_brooks_garden_thickets' },
    4: { when: { group: 3 }, play: 'dialog_brooks_garden_hedge' },
    5: { when: { group: 4 }, play: 'dialog_brooks_garden_pond_water' },
    6: { when: { group: 6 }, play: 'dialog_brooks_garden_path_cleaning' },
    7: { when: { group: 7 }, play: 'dialog_brooks_garden_pond_flowers' },
    8: { when: { group: 9 }, play: 'dialog_brooks_garden_fountain' },
    9: { when: { group: 10 }, play: 'dialog_brooks_garden_fishes' },
    10: {
      when: { group: 12 },
      before: gather({ Doravi, Robin, Ravadu: inFront.Ravadu }),
      play: 'dialog_brooks_garden_ivy',
      after: hide('Ravadu'),
      formerNumbers: [11],
    },
    12: { when: { group: 13 }, play: 'dialog_brooks_garden_alcove' },
    13: { when: { group: 15 }, play: 'dialog_brooks_garden_piano' },
    14: {
      when: { group: 16 },
      play: ['dialog_brooks_garden_new_piano_part1', 'dialog_brooks_garden_new_piano_part2'],
    },
    15: { when: { group: 18 }, play: 'dialog_brooks_garden_trees' },
    16: { when: { group: 20 }, play: 'dialog_brooks_garden_path' },
    17: { when: { group: 21 }, play: 'dialog_brooks_garden_bushes' },
    18: { when: { group: 22 }, play: 'dialog_brooks_garden_statues' },
    19: { when: { group: 24 }, play: 'dialog_brooks_garden_benches' },
    20: { when: 'finished', leaves: true },
  },
};
