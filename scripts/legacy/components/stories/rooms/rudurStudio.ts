import { at } from '../actors';
import { hide, open } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-175, -93, 1.53, 1);
const Rudur = at(288, -83, 1.53, -1);

export const rudurStudio: Story = {
  steps: {
    1: { before: open({ Doravi, Rudur }), play: 'dialog_rudur_studio_beginning' },
    2: { when: { group: 1 }, play: 'dialog_rudur_studio_kitchen_trash' },
    3: { when: { group: 2 }, play: 'dialog_rudur_studio_trash' },
    4: { when: { group: 3 }, play: 'dialog_rudur_studio_windows' },
    5: { when: { group: 5 }, play: 'dialog_rudur_studio_clothes' },
    6: { when: { group: 6 }, play: 'dialog_rudur_studio_rack' },
    7: { when: { group: 8 }, play: 'dialog_rudur_studio_floor' },
    8: { when: { group: 9 }, play: 'dialog_rudur_studio_kitchen' },
    9: { when: { group: 11 }, play: 'dialog_rudur_studio_ladder' },
    10: { when: { group: 12 }, play: 'dialog_rudur_studio_bed' },
    11: { when: { group: 13 }, play: 'dialog_rudur_studio_books' },
    12: { when: { group: 14 }, play: 'dialog_rudur_studio_plant' },
    13: { when: { group: 15 }, play: 'dialog_rudur_studio_sofa' },
    14: { when: { group: 16 }, play: ['dialog_rudur_studio_decor_part1', 'dialog_rudur_studio_decor_part2'] },
    15: { when: { group: 18 }, play: 'dialog_rudur_studio_table' },
    16: { when: { group: 20 }, play: 'dialog_rudur_studio_camera' },
    17: { when: { group: 21 }, play: 'dialog_rudur_studio_light' },
    18: { when: { group: 23 }, play: 'dialog_rudur_studio_kitchen_decor' },
    19: { when: { group: 24 }, play: 'dialog_rudur_studio_talking' },
    20: { when: { group: 25 }, play: 'dialog_rudur_studio_ending', after: hide('Doravi') },
    21: { when: 'finished', leaves: true },
  },
};
