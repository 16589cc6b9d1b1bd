import { enter, exit, show } from '../cues';
import type { Story } from '../Story';

export const chengPenthouse: Story = {
  steps: {
    1: {
      play: [
        show(['Cheng'], { isForced: true, isInstant: true, withoutAnimation: true }),
        'dialog_cheng_penthouse_start',
      ],
    },
    2: { when: { group: 1 }, play: 'dialog_cheng_penthouse_after_cleaning' },
    3: { when: { group: 2 }, play: 'dialog_cheng_penthouse_before_curtains' },
    4: { when: { group: 4 }, play: 'dialog_cheng_penthouse_after_curtains' },
    5: { when: { group: 5 }, play: 'dialog_cheng_penthouse_remove_decor' },
    6: { when: { group: 6 }, play: 'dialog_cheng_penthouse_after_group_6' },
    7: { when: { group: 7 }, play: 'dialog_cheng_penthouse_after_group_7' },
    8: { when: { group: 9 }, play: 'dialog_cheng_penthouse_lighting' },
    9: { when: { group: 10 }, play: ['dialog_cheng_penthouse_after_group_10', exit('Cheng')] },
    10: { when: { group: 11 }, play: 'dialog_cheng_penthouse_first_plan' },
    11: { when: { group: 13 }, play: [enter('Cheng'), 'dialog_cheng_penthouse_sofa'] },
    12: { when: { task: 22 }, play: 'dialog_cheng_penthouse_music' },
    13: { when: { task: 24 }, play: 'dialog_cheng_penthouse_tea' },
    14: { when: { task: 27 }, play: ['dialog_cheng_penthouse_bench_items', exit('Cheng')] },
    15: { when: { task: 30 }, play: 'dialog_cheng_penthouse_second_plan' },
    16: { when: { task: 33 }, play: [enter('Cheng'), 'dialog_cheng_penthouse_table_items'] },
    17: { when: { task: 34 }, play: 'dialog_cheng_penthouse_statue' },
    18: { when: { task: 35 }, play: 'dialog_cheng_penthouse_final' },
    19: {
      when: 'finished',
      play: [enter('Doravi', 'Robin'), 'dialog_cheng_penthouse_next_room'],
      leaves: true,
    },
  },
};
