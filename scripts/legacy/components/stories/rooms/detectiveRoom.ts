import { at } from '../actors';
import { gather, hide } from '../cues';
import type { Story } from '../Story';

const Doravi = at(232, -62, 1.68, -1);
const Robin = at(318, -53, 1.65, -1);
const Joan = at(-314, -79, 1.78, 1);

export const detectiveRoom: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin }), play: 'detective_room_beginning' },
    2: { when: { group: 1 }, play: ['detective_room_boxes_part1', 'detective_room_boxes_part2'] },
    3: { when: { group: 2 }, before: gather({ Doravi, Robin, Joan }), play: 'detective_room_dust' },
    4: { when: { group: 3 }, play: 'detective_room_floor' },
    5: { when: { group: 5 }, play: 'detective_room_curtains' },
    6: { when: { group: 8 }, play: 'detective_room_table' },
    7: { when: { group: 10 }, play: 'detective_room_chair' },
    8: { when: { group: 12 }, play: 'detective_room_shelf_removed' },
    9: { when: { group: 14 }, play: 'detective_room_shelf_books' },
    10: { when: { group: 15 }, play: 'detective_room_old_light', after: hide('Joan') },
    11: { when: { group: 17 }, play: 'detective_room_old_board' },
    12: {
      when: { group: 19 },
      before: gather({ Doravi, Robin, Joan }),
      play: ['detective_room_posters_part1', 'detective_room_posters_part2'],
    },
    13: { when: { group: 20 }, play: 'detective_room_carpet' },
    14: { when: { group: 21 }, play: 'detective_room_plant' },
    15: { when: { group: 24 }, play: 'detective_room_ending' },
    16: { when: 'finished', leaves: true },
  },
};
