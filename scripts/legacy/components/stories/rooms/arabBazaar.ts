import { at } from '../actors';
import { fadeTaskParts, gather, pause } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-390, -186, 2.43, 1);
const Robin = at(-255, -164.5, 2.39, 1);
const Hakim = at(123, -159, 2.18, -1);
const Sheikh = at(256.5, -165, 2.22, -1);
/** Where everybody watches the pigeons. */
const pigeons = {
  Doravi: at(-326, -161.5, 2.19, 1),
  Robin: at(-247, -120, 1.94, 1),
  Hakim: at(-65.5, -92.5, 1.56, 1),
  Sheikh: at(-165.5, -98, 1.7, 1),
};

export const arabBazaar: Story = {
  steps: {
    1: { before: gather({ Hakim, Sheikh }), play: 'arab_bazaar_beginning' },
    2: { when: { group: 1 }, play: ['arab_bazaar_trash_part1', 'arab_bazaar_trash_part2'] },
    3: { when: { group: 2 }, before: gather({ Doravi, Robin, Hakim, Sheikh }), play: 'arab_bazaar_graffiti' },
    4: { when: { group: 3 }, play: 'arab_bazaar_tile' },
    5: { when: { group: 4 }, play: [fadeTaskParts(8), 'arab_bazaar_facade'] },
    6: { when: { group: 5 }, play: 'arab_bazaar_arch' },
    7: { when: { group: 6 }, play: 'arab_bazaar_windows' },
    8: {
      when: { group: 7 },
      // First the player sees the pigeons take off.
      before: [pause(4), gather(pigeons)],
      play: ['arab_bazaar_pigeons_part1', 'arab_bazaar_pigeons_part2'],
    },
    9: { when: { group: 8 }, play: 'arab_bazaar_door' },
    10: { when: { group: 9 }, play: 'arab_bazaar_right_counters' },
    11: { when: { group: 10 }, play: 'arab_bazaar_right_goods' },
    12: { when: { group: 11 }, play: 'arab_bazaar_left_counter' },
    13: { when: { group: 12 }, play: 'arab_bazaar_left_goods' },
    14: { when: { group: 13 }, before: gather({ Doravi, Robin, Hakim, Sheikh }), play: 'arab_bazaar_table' },
    15: { when: { group: 14 }, play: 'arab_bazaar_food_table' },
    16: { when: 'finished', leaves: true },
  },
};
