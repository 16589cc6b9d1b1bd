import { at } from '../actors';
import { gather, open } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-390, -89, 1.18, 1);
const Robin = at(-260, -88, 1.18, 1);
const Rudur = at(382, -83, 1.13, -1);
const Tom = at(20, -31, 0.97, -1);

export const rudurGallery: Story = {
  steps: {
    1: { before: open({ Robin, Doravi, Rudur }), play: 'dialog_exhibition_beginning' },
    2: { when: { group: 1 }, play: 'dialog_exhibition_trash' },
    3: { when: { group: 3 }, play: 'dialog_exhibition_walls_first_floor' },
    4: { when: { group: 4 }, play: 'dialog_exhibition_tools' },
    5: { when: { group: 5 }, play: 'dialog_exhibition_floor' },
    6: { when: { group: 6 }, play: 'dialog_exhibition_ladder' },
    7: { when: { group: 8 }, play: 'dialog_exhibition_walls_second_floor' },
    8: { when: { group: 9 }, play: 'dialog_exhibition_fence_second_floor' },
    9: { when: { group: 10 }, play: 'dialog_exhibition_paintings1' },
    10: { when: { group: 12 }, play: 'dialog_exhibition_platform1' },
    11: { when: { group: 13 }, play: 'dialog_exhibition_object1' },
    12: { when: { group: 14 }, play: 'dialog_exhibition_big_painting' },
    13: { when: { group: 15 }, play: 'dialog_exhibition_tables' },
    14: {
      when: { group: 17 },
      before: gather({ Robin, Doravi, Rudur, Tom }),
      play: 'dialog_exhibition_object2',
    },
    15: { when: { group: 18 }, play: 'dialog_exhibition_paintings2' },
    16: { when: { group: 19 }, play: 'dialog_exhibition_main_object_bottom' },
    17: { when: { group: 20 }, play: 'dialog_exhibition_main_object_middle' },
    18: { when: { group: 21 }, play: 'dialog_exhibition_main_object_top' },
    19: { when: { group: 23 }, play: 'dialog_exhibition_table' },
    20: { when: { group: 25 }, play: 'dialog_exhibition_ending' },
    21: { when: 'finished', leaves: true },
  },
};
