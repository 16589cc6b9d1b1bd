import { at } from '../actors';
import { gather } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-300, -97.5, 2.71, 1);
const Robin = at(-170.5, -58, 2.48, 1);

export const robinRoom: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin }), play: 'robin_room_beginning' },
    2: { when: { group: 1 }, play: 'robin_room_cleaning' },
    3: { when: { group: 2 }, play: 'robin_room_ceiling_window' },
    4: { when: { group: 3 }, play: 'robin_room_wallpaper' },
    5: { when: { group: 5 }, play: 'robin_room_new_cabinets' },
    6: { when: { group: 6 }, play: 'robin_room_book_plant' },
    7: { when: { group: 7 }, play: 'robin_room_old_bed' },
    8: { when: { group: 8 }, play: 'robin_room_box' },
    9: { when: { group: 9 }, play: 'robin_room_floor' },
    10: { when: { group: 11 }, play: 'robin_room_bedsheets_bedside' },
    11: { when: { group: 13 }, play: 'robin_room_septum' },
    12: { when: { group: 15 }, play: 'robin_room_work_area' },
    13: { when: { group: 17 }, play: ['robin_room_table_decor_part1', 'robin_room_table_decor_part2'] },
    14: { when: { group: 18 }, play: 'robin_room_wall_decor' },
    15: { when: 'finished', leaves: true },
  },
};
