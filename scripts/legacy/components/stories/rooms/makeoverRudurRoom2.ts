import type { Story } from '../Story';

export const makeoverRudurRoom2: Story = {
  steps: {
    1: { play: 'dialog_makeover_rudur2_start', movesOn: 'atEnd' },
    2: { when: { task: 1 }, play: 'dialog_makeover_rudur2_tights' },
    3: { when: { task: 2 }, play: 'dialog_makeover_rudur2_bottom' },
    4: { when: { task: 3 }, play: 'dialog_makeover_rudur2_top' },
    5: { when: { task: 4 }, play: 'dialog_makeover_rudur2_neck' },
    6: { when: { task: 5 }, play: 'dialog_makeover_rudur2_earrings' },
    7: { when: { task: 6 }, play: 'dialog_makeover_rudur2_bracelets' },
    8: { when: { task: 7 }, play: 'dialog_makeover_rudur2_shoes' },
    9: { when: { task: 8 }, play: 'dialog_makeover_rudur2_bag' },
    10: { when: { task: 9 }, play: 'dialog_makeover_rudur2_taxi' },
  },
};
