import { at } from '../actors';
import { fadeTaskParts, gather, hide, join } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-256, -121.5, 1.92, 1);
const Robin = at(-118.5, -113, 1.86, 1);
const Cheng = at(172.5, -119.5, 1.9, -1);
const Grannie = at(312, -172.5, 1.95, -1);

export const observatory: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin, Cheng }), play: 'observatory_beginning' },
    2: { when: { group: 1 }, play: 'observatory_web' },
    3: { when: { group: 2 }, play: 'observatory_trash', after: hide('Cheng') },
    4: { when: { group: 3 }, before: gather({ Doravi, Robin, Grannie }), play: 'observatory_repair' },
    5: { when: { group: 4 }, play: ['observatory_closet_part1', 'observatory_closet_part2'] },
    6: { when: { group: 5 }, play: 'observatory_books' },
    7: { when: { group: 6 }, play: 'observatory_relax_place' },
    8: { when: { group: 7 }, play: 'observatory_relax_place_items' },
    9: {
      when: { group: 8 },
      before: gather({ Doravi, Robin, Grannie }),
      play: [
        'observatory_relax_place_stand_part1',
        join('Cheng', Cheng),
        'observatory_relax_place_stand_part2',
      ],
      after: hide('Grannie'),
    },
    10: { when: { group: 9 }, play: 'observatory_work_place_paper' },
    11: { when: { group: 10 }, play: 'observatory_work_place' },
    12: { when: { group: 11 }, play: 'observatory_item_work_place' },
    13: { when: { group: 12 }, play: 'observatory_work_place_decor' },
    14: {
      when: { group: 13 },
      play: ['observatory_look_telescope_part1', 'observatory_look_telescope_part2'],
      after: hide('Cheng'),
    },
    14.1: { when: { task: 24 }, after: fadeTaskParts(24) },
    15: { when: { group: 14 }, play: 'observatory_roof_repair' },
    16: {
      when: { group: 15 },
      before: gather({ Doravi, Robin, Cheng, Grannie }),
      play: 'observatory_telescope_place_repair',
    },
    17: {
      when: { group: 16 },
      play: ['observatory_new_telescope_part1', hide('Cheng'), 'observatory_new_telescope_part2'],
      after: hide('Grannie'),
    },
    18: {
      when: { group: 17 },
      before: gather({ Doravi, Robin, Cheng }),
      play: ['observatory_telescope_place_light_part1', 'observatory_telescope_place_light_part2'],
    },
    19: { when: { group: 18 }, play: 'observatory_new_map' },
    20: { when: 'finished', leaves: true },
  },
};
