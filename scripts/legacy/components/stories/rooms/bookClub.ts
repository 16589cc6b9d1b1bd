import { ActionTasks } from '../../meta/RoomEvents';
import { at } from '../actors';
import { gather, hide, tell } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-264, -155, 2.18, 1);
const Robin = at(-150, -123, 2.05, 1);
const Sheikh = at(294, -140, 2.17, -1);
const Karima = at(112, -152, 2.2, 1);

export const bookClub: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin, Sheikh }), play: 'book_club_beginning' },
    2: { when: { group: 1 }, play: 'book_club_cleaning' },
    3: { when: { group: 2 }, play: 'book_club_hole_garbage' },
    4: { when: { group: 3 }, play: 'book_club_removal' },
    5: { when: { group: 4 }, play: 'book_club_repair' },
    6: {
      when: { group: 5 },
      before: gather({ Doravi, Robin, Sheikh, Karima }),
      play: 'book_club_recess_light',
      after: hide('Sheikh'),
    },
    7: { when: { group: 7 }, play: [tell(ActionTasks.START_FOUNTAIN), 'book_club_fountain_water'] },
    8: { when: { group: 8 }, play: ['book_club_bookcases_part1', 'book_club_bookcases_part2'] },
    9: { when: { group: 9 }, play: 'book_club_place_guests', after: hide('Karima') },
    10: { when: { group: 10 }, play: 'book_club_textile' },
    11: { when: { group: 11 }, play: 'book_club_decor', after: hide('Robin') },
    12: {
      when: { group: 12 },
      before: gather({ Doravi, Sheikh }),
      play: 'book_club_place_author',
      after: hide('Sheikh'),
    },
    13: {
      when: { group: 13 },
      before: gather({ Doravi, Robin, Karima }),
      play: 'book_club_food',
      after: hide('Doravi', 'Karima'),
    },
    14: {
      when: { group: 14 },
      before: gather({ Robin, Karima }),
      play: 'book_club_open',
      after: hide('Robin'),
    },
    15: {
      when: { group: 15 },
      before: gather({ Karima, Sheikh }),
      play: ['book_club_flowers_part1', 'book_club_flowers_part2'],
    },
    16: { when: 'finished', leaves: true },
  },
};
