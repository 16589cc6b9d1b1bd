import { enter, show } from '../cues';
import type { Story } from '../Story';

export const chengFamilyhouse: Story = {
  steps: {
    1: { play: 'dialog_cheng_familyhouse_start' },
    2: {
      when: { group: 1 },
      play: [
        show(['Grannie'], { isForced: true, isInstant: true, withoutAnimation: true }),
        'dialog_cheng_familyhouse_after_cleaning',
      ],
    },
    3: { when: { group: 2 }, play: 'dialog_cheng_familyhouse_after_wall' },
    4: { when: { group: 3 }, play: 'dialog_cheng_familyhouse_after_group_3' },
    5: { when: { group: 4 }, play: 'dialog_cheng_familyhouse_after_cut_tree' },
    6: { when: { group: 6 }, play: 'dialog_cheng_familyhouse_after_group_6' },
    7: { when: { group: 11 }, play: 'dialog_cheng_familyhouse_after_door' },
    8: { when: { task: 16 }, play: 'dialog_cheng_familyhouse_after_doorflowers' },
    9: { when: { group: 16 }, play: 'dialog_cheng_familyhouse_after_fill_pond' },
    10: { when: { group: 17 }, play: 'dialog_cheng_familyhouse_after_path' },
    11: { when: { group: 18 }, play: 'dialog_cheng_familyhouse_after_group_18' },
    12: { when: { task: 23 }, play: 'dialog_cheng_familyhouse_after_statue' },
    13: {
      when: 'finished',
      play: [enter('Doravi', 'Robin', 'Cheng'), 'dialog_cheng_familyhouse_next_room'],
      leaves: true,
    },
  },
};
