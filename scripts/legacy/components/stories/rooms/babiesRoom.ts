import { at } from '../actors';
import { freeze, gather, hide } from '../cues';
import type { Story } from '../Story';

const Doravi = at(254, -189, 2.35, -1);
const Robin = at(154.5, -149, 2.24, -1);
const Kiana = at(-203, -164, 2.15, 1);
const William = at(-96.5, -108, 2.05, 1);

export const babiesRoom: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin, Kiana }), play: [freeze('Kiana', 'cry'), 'babies_room_beginning'] },
    2: { when: { group: 1 }, play: [freeze('Kiana', 'idleBabies'), 'babies_room_cleaning'] },
    3: { when: { group: 2 }, play: 'babies_room_repair' },
    4: { when: { group: 3 }, play: 'babies_room_renovation' },
    5: {
      when: { group: 4 },
      play: [freeze('Kiana', 'cry'), 'babies_room_decor_window'],
      // Otherwise Kiana would still be crying when she comes back.
      after: [hide('Kiana'), freeze('Kiana', 'idleBabies')],
    },
    6: { when: { group: 5 }, play: 'babies_room_carpets' },
    7: { when: { group: 6 }, before: gather({ Doravi, Robin, Kiana }), play: 'babies_room_cribs' },
    8: { when: { group: 7 }, play: 'babies_room_textile_cribs' },
    9: { when: { group: 8 }, play: 'babies_room_mobiles' },
    10: { when: { group: 9 }, play: 'babies_room_decor' },
    11: {
      when: { group: 10 },
      before: gather({ Doravi, Robin, Kiana, William }),
      play: 'babies_room_shelves',
      after: hide('Kiana', 'William'),
    },
    12: { when: { group: 11 }, play: 'babies_room_items_shelves' },
    13: { when: { group: 13 }, before: gather({ Doravi, Robin, Kiana, William }), play: 'babies_room_chair' },
    14: { when: { group: 14 }, play: 'babies_room_ending', after: hide('Robin', 'Doravi', 'William') },
    15: { when: 'finished', leaves: true },
  },
};
