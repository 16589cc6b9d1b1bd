import { at } from '../actors';
import { gather, hide, join } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-267.5, -164, 2.05, 1);
const Robin = at(-134, -122, 1.86, 1);
const Ravadu = at(49, -123.5, 1.9, -1);
const William = at(197.5, -126.5, 1.89, -1);

export const hotelLobby: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin }), play: 'hotel_lobby_beginning' },
    2: { when: { group: 1 }, before: gather({ Doravi, Robin, Ravadu }), play: 'hotel_lobby_dust' },
    3: { when: { group: 2 }, play: 'hotel_lobby_trash' },
    4: { when: { group: 3 }, play: 'hotel_lobby_repair' },
    5: { when: { group: 4 }, play: 'hotel_lobby_decor_window' },
    6: { when: { group: 5 }, play: 'hotel_lobby_furniture', after: hide('Ravadu') },
    7: { when: { group: 6 }, play: 'hotel_lobby_table_light' },
    8: { when: { group: 7 }, before: gather({ Doravi, Robin, Ravadu }), play: 'hotel_lobby_carpet' },
    9: { when: { group: 8 }, play: 'hotel_lobby_reception', after: hide('Ravadu') },
    10: { when: { group: 9 }, play: 'hotel_lobby_reception_decor' },
    11: { when: { group: 10 }, before: gather({ Doravi, Robin, Ravadu }), play: 'hotel_lobby_keypad_clock' },
    12: { when: { group: 11 }, play: 'hotel_lobby_keys' },
    13: { when: { group: 12 }, play: 'hotel_lobby_cart' },
    14: {
      when: { group: 13 },
      play: ['hotel_lobby_picture_part1', 'hotel_lobby_picture_part2'],
      after: hide('Doravi', 'Robin'),
    },
    15: {
      when: { group: 14 },
      play: [
        'hotel_lobby_plants_part1',
        gather({ Ravadu, William }),
        'hotel_lobby_plants_part2',
        join('Doravi', Doravi),
        join('Robin', Robin),
        'hotel_lobby_plants_part3',
      ],
    },
    16: { when: { group: 15 }, play: 'hotel_lobby_drinks' },
    17: { when: 'finished', leaves: true },
  },
};
