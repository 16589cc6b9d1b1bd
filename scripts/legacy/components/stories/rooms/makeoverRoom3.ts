import type { Story } from '../Story';

export const makeoverRoom3: Story = {
  steps: {
    1: { play: 'dialog_makeover3_intro', movesOn: 'atEnd' },
    2: { when: { task: 1 }, play: 'dialog_makeover3_food' },
    3: { when: { task: 2 }, play: 'dialog_makeover3_drink' },
    4: { when: { task: 3 }, play: 'dialog_makeover3_candles' },
    5: { when: { task: 4 }, play: 'dialog_makeover3_flowers' },
    6: { when: { task: 5 }, play: 'dialog_makeover3_garland' },
    7: { when: { task: 6 }, play: 'dialog_makeover3_gift' },
  },
};
