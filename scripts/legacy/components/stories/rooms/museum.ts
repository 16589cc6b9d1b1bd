import { at } from '../actors';
import { fadeTaskParts, gather, hide } from '../cues';
import type { Story } from '../Story';

const Doravi = at(193, -58, 1.1, -1);
const Robin = at(107, -62, 1.12, -1);
const Cheng = at(201, -113.5, 1.41, -1);
const Sheikh = at(9.5, -61, 1.12, 1);
const whenChengComes = {
  Doravi: at(-111, -133, 1.54, 1),
  Robin: at(-46.5, -115, 1.43, 1),
  Sheikh: at(16.5, -85, 1.27, 1),
};

export const museum: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin, Sheikh }), play: 'museum_beginning' },
    2: { when: { group: 1 }, play: 'museum_web' },
    3: { when: { group: 3 }, play: 'museum_floor' },
    4: { when: { group: 4 }, play: 'museum_after_group4' },
    5: {
      when: { group: 7 },
      before: gather({ ...whenChengComes, Cheng }),
      play: 'museum_ceiling',
    },
    6: { when: { group: 9 }, play: ['museum_old_pointer_part1', 'museum_old_pointer_part2'] },
    7: {
      when: { group: 12 },
      play: 'museum_old_installation',
      after: fadeTaskParts(13),
    },
    8: { when: { group: 14 }, play: 'museum_first_showcase' },
    9: { when: { group: 15 }, play: 'museum_first_showcase_items' },
    10: { when: { group: 17 }, play: 'museum_second_showcase' },
    11: { when: { group: 18 }, play: 'museum_second_showcase_items' },
    12: { when: { group: 19 }, play: ['museum_platform_part1', 'museum_platform_part2'] },
    13: { when: { group: 20 }, play: 'museum_new_installation' },
    14: { when: { group: 23 }, play: 'museum_carpets' },
    15: { when: { group: 24 }, play: 'museum_open', after: hide('Sheikh') },
    16: { when: 'finished', leaves: true },
  },
};
