import type { Story } from '../Story';

export const makeoverRoom2: Story = {
  steps: {
    1: { play: 'dialog_makeover2_intro', movesOn: 'atEnd' },
    2: { when: { task: 1 }, play: 'dialog_makeover2_bottom' },
    3: { when: { task: 2 }, play: 'dialog_makeover2_tshirt' },
    4: { when: { task: 3 }, play: 'dialog_makeover2_top' },
    5: { when: { task: 4 }, play: 'dialog_makeover2_bracelet' },
    6: { when: { task: 5 }, play: 'dialog_makeover2_shoes' },
    7: { when: { task: 6 }, play: 'dialog_makeover2_bag' },
    8: { when: { task: 7 }, play: 'dialog_makeover2_taxi' },
  },
};
