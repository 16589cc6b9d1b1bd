import { at } from '../actors';
import { gather, hide, join } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-160.5, -91.5, 1.85, 1);
const Robin = at(-61, -62, 1.7, 1);
const Amber = at(206, -49, 1.52, 1);
const Ravadu = at(262, -64, 1.75, -1);

export const makeupRoom: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin }), play: 'makeup_room_beginning' },
    2: {
      when: { group: 1 },
      before: gather({ Doravi, Robin }),
      play: ['makeup_room_dust_part1', join('Ravadu', Ravadu), 'makeup_room_dust_part2'],
    },
    3: { when: { group: 2 }, play: 'makeup_room_cleaning' },
    4: { when: { group: 3 }, play: 'makeup_room_repair' },
    5: { when: { group: 5 }, play: 'makeup_room_floor' },
    6: {
      when: { group: 6 },
      before: gather({ Doravi, Robin, Ravadu, Amber }),
      play: 'makeup_room_old_place',
      after: hide('Amber'),
    },
    7: { when: { group: 7 }, play: 'makeup_room_new_place' },
    8: { when: { group: 8 }, play: 'makeup_room_items_place' },
    9: { when: { group: 9 }, play: 'makeup_room_decor_place' },
    10: { when: { group: 10 }, play: 'makeup_room_pictures' },
    11: {
      when: { group: 11 },
      before: gather({ Doravi, Robin, Ravadu }),
      play: 'makeup_room_desk',
      after: hide('Ravadu'),
    },
    12: { when: { group: 12 }, play: 'makeup_room_hangers' },
    13: {
      when: { group: 13 },
      before: gather({ Doravi, Robin }),
      play: ['makeup_room_dress_part1', join('Ravadu', Ravadu), 'makeup_room_dress_part2'],
    },
    14: { when: { group: 14 }, play: 'makeup_room_rendezvous' },
    15: {
      when: { group: 15 },
      before: gather({ Doravi, Robin, Ravadu, Amber }),
      play: 'makeup_room_eat_rendezvous',
      after: hide('Robin', 'Doravi'),
    },
    16: { when: { group: 16 }, play: 'makeup_room_flower' },
    17: { when: 'finished', leaves: true },
  },
};
