import { fadeAway, wearTowels } from '../cues';
import type { Story } from '../Story';

export const makeoverRoom1: Story = {
  always: wearTowels(1, { Makeover_Towel_1: 5, Makeover_HeadTowel_1: 7 }),
  steps: {
    1: { play: 'dialog_makeover1_start', movesOn: 'atEnd' },
    2: { when: { task: 1 }, play: 'dialog_makeover1_shower' },
    3: { when: { task: 2 }, play: 'dialog_makeover1_do_mask' },
    4: { when: { task: 3 }, play: 'dialog_makeover1_remove_mask' },
    5: { when: { task: 4 }, play: [fadeAway('Makeover_Towel_1'), 'dialog_makeover1_underwear'] },
    6: { when: { task: 5 }, play: 'dialog_makeover1_makeup' },
    7: { when: { task: 6 }, play: [fadeAway('Makeover_HeadTowel_1'), 'dialog_makeover1_hair'] },
    8: { when: { task: 7 }, play: 'dialog_makeover1_earrings' },
    9: { when: { task: 8 }, play: 'dialog_makeover1_perfume' },
  },
};
