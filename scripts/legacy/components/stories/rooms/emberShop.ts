import { at } from '../actors';
import { gather, hide, join } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-196, -103, 1.82, 1);
const Robin = at(194, -98, 1.92, -1);
const Amber = at(-2, -88, 1.78, 1);
const Emily = at(178, -97, 1.88, 1);
/** Where they stand once the room is clean. */
const cleanRoom = { Doravi: at(-243, -123, 1.98, 1), Amber: at(308, -97, 1.86, 1) };

export const emberShop: Story = {
  steps: {
    1: { before: gather({ Doravi, Amber }), play: 'ember_shop_beginning', after: hide('Amber') },
    2: {
      when: { group: 2 },
      before: gather({ Doravi: cleanRoom.Doravi, Amber: cleanRoom.Amber }),
      play: ['ember_shop_dust_part1', join('Emily', Emily), 'ember_shop_dust_part2'],
      after: hide('Amber'),
    },
    3: { when: { group: 3 }, play: 'ember_shop_repair' },
    4: { when: { group: 4 }, play: 'ember_shop_shelves1' },
    5: { when: { group: 5 }, play: 'ember_shop_products1' },
    6: {
      when: { group: 6 },
      before: gather({ Doravi: cleanRoom.Doravi, Amber: cleanRoom.Amber, Emily }),
      play: 'ember_shop_light_zone',
      after: hide('Amber'),
    },
    7: { when: { group: 7 }, play: 'ember_shop_ceiling_fix' },
    8: { when: { group: 8 }, play: 'ember_shop_shelves2' },
    9: { when: { group: 9 }, play: 'ember_shop_products2' },
    10: { when: { group: 10 }, play: 'ember_shop_sink_zone' },
    11: { when: { group: 12 }, play: 'ember_shop_products3' },
    12: {
      when: { group: 14 },
      before: gather({ Doravi: cleanRoom.Doravi, Amber: cleanRoom.Amber, Emily }),
      play: 'ember_shop_limited_table',
      after: hide('Amber', 'Emily'),
    },
    13: {
      when: { group: 15 },
      before: gather({ Doravi: cleanRoom.Doravi, Robin }),
      play: 'ember_shop_cash',
      after: hide('Robin'),
    },
    14: {
      when: { group: 16 },
      before: gather({ Doravi: cleanRoom.Doravi, Amber: cleanRoom.Amber, Emily }),
      play: 'ember_shop_decor',
      after: hide('Amber', 'Emily'),
    },
    15: {
      when: { group: 17 },
      before: gather({ Doravi: cleanRoom.Doravi, Emily }),
      play: 'ember_shop_last_stand',
      after: hide('Emily'),
    },
    16: {
      when: { group: 18 },
      before: gather({ Doravi: cleanRoom.Doravi, Amber: cleanRoom.Amber }),
      play: 'ember_shop_last_decor',
    },
    17: {
      when: { group: 19 },
      before: gather({ Doravi: cleanRoom.Doravi, Amber: cleanRoom.Amber, Robin }),
      play: ['ember_shop_end_part1', 'ember_shop_end_part2'],
    },
    18: { when: 'finished', leaves: true },
  },
};
