import { at } from '../actors';
import { act, aside, gather, hide, open } from '../cues';
import type { Story } from '../Story';

const cooks = {
  Robin: at(412, -33, 1.28, -1),
  Doravi: at(322, -45, 1.28, -1),
  Margo: at(195, -152, 1.93, -1),
  Amber: at(-33, -46, 1.32, -1),
  Annette: at(-183, -82, 1.59, 1),
};

export const castleKitchen: Story = {
  steps: {
    1: { before: open(cooks), play: 'dialog_castle_kitchen_beginning' },
    2: {
      when: { group: 1 },
      play: 'dialog_castle_kitchen_cleaning',
      after: hide('Margo', 'Amber', 'Annette'),
    },
    3: { when: { group: 2 }, play: 'dialog_castle_kitchen_window' },
    4: { when: { group: 3 }, play: 'dialog_castle_kitchen_dishes' },
    5: { when: { group: 4 }, play: 'dialog_castle_kitchen_furniture' },
    6: { when: { group: 5 }, play: 'dialog_castle_kitchen_walls' },
    7: { when: { group: 6 }, play: 'dialog_castle_kitchen_floor' },
    8: { when: { group: 7 }, play: 'dialog_castle_kitchen_oven' },
    9: { when: { group: 9 }, play: 'dialog_castle_kitchen_sink' },
    10: { when: { group: 10 }, play: 'dialog_castle_kitchen_new_furniture' },
    11: { when: { group: 12 }, play: 'dialog_castle_kitchen_old_sideboard' },
    12: { when: { group: 14 }, before: gather(cooks), play: 'dialog_castle_kitchen_new_sideboard_dishes' },
    13: { when: { group: 15 }, play: 'dialog_castle_kitchen_raccoon' },
    14: { when: { group: 16 }, play: 'dialog_castle_kitchen_decor' },
    15: { when: { group: 18 }, play: 'dialog_castle_kitchen_plants' },
    16: { when: { group: 19 }, play: 'dialog_castle_kitchen_lights' },
    17: { when: { group: 20 }, play: 'dialog_castle_kitchen_oven_decor' },
    18: { when: { group: 21 }, play: 'dialog_castle_kitchen_cooking_start' },
    19: { when: { group: 22 }, play: 'dialog_castle_kitchen_cooking_dough' },
    20: {
      when: { group: 23 },
      before: gather(cooks),
      play: [
        aside(act('Annette', 'mixingDough')),
        act('Margo', 'cuttingFruits'),
        'dialog_castle_kitchen_cooking_cake',
      ],
    },
    21: { when: { group: 25 }, play: 'dialog_castle_kitchen_cooking_waiting' },
    22: { when: { group: 27 }, play: 'dialog_castle_kitchen_cooking_done' },
    23: { when: 'finished', leaves: true },
  },
};
