import { fadeAway, wearTowels } from '../cues';
import type { Story } from '../Story';

export const makeoverRudurRoom1: Story = {
  always: wearTowels(3, { Makeover2_Towel: 7, Makeover2_HeadTowel: 9 }),
  steps: {
    1: { play: 'dialog_makeover_rudur1_start', movesOn: 'atEnd' },
    2: { when: { task: 1 }, play: 'dialog_makeover_rudur1_curlers' },
    3: { when: { task: 2 }, play: 'dialog_makeover_rudur1_remove_glasses' },
    4: { when: { task: 3 }, play: 'dialog_makeover_rudur1_shower' },
    5: { when: { task: 4 }, play: 'dialog_makeover_rudur1_mask' },
    6: { when: { task: 5 }, play: 'dialog_makeover_rudur1_remove_mask' },
    7: { when: { task: 6 }, play: [fadeAway('Makeover2_Towel'), 'dialog_makeover_rudur1_underwear'] },
    8: { when: { task: 7 }, play: 'dialog_makeover_rudur1_makeup' },
    9: { when: { task: 8 }, play: [fadeAway('Makeover2_HeadTowel'), 'dialog_makeover_rudur1_hair'] },
    10: { when: { task: 9 }, play: 'dialog_makeover_rudur1_new_glasses' },
    11: { when: { task: 10 }, play: 'dialog_makeover_rudur1_perfume' },
  },
};
