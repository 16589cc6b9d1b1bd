import type { Story } from '../Story';

export const makeoverRudurRoom3: Story = {
  steps: {
    1: { play: 'dialog_makeover_rudur3_start', movesOn: 'atEnd' },
    2: { when: { task: 1 }, play: 'dialog_makeover_rudur3_waiting' },
    3: { when: { task: 2 }, play: 'dialog_makeover_rudur3_table' },
    4: { when: { task: 3 }, play: 'dialog_makeover_rudur3_chairs' },
    5: { when: { task: 4 }, play: 'dialog_makeover_rudur3_cloth' },
    6: { when: { task: 5 }, play: 'dialog_makeover_rudur3_garland' },
    7: { when: { task: 6 }, play: 'dialog_makeover_rudur3_flowers' },
    8: { when: { task: 7 }, play: 'dialog_makeover_rudur3_candles' },
    9: { when: { task: 8 }, play: 'dialog_makeover_rudur3_dishes' },
    10: { when: { task: 9 }, play: 'dialog_makeover_rudur3_drinks' },
  },
};
