import { act, enter, gather, lock, onSpots, recover, startle, unlock } from '../cues';
import type { Story } from '../Story';
import { talk } from '../talk';

export const rudurCafe: Story = {
  steps: {
    1: { play: 'dialog_rudur_cafe_start' },
    2: {
      when: { group: 1 },
      play: [
        enter('Rudur'),
        startle('Doravi'),
        talk('dialog_rudur_cafe_hello_rudur', { fromLine: { 6: recover('Doravi') } }),
      ],
      after: recover('Doravi'),
    },
    3: { when: { group: 2 }, play: 'dialog_rudur_cafe_remove_curtains' },
    4: { when: { group: 3 }, play: 'dialog_rudur_cafe_new_window' },
    5: { when: { group: 4 }, play: 'dialog_rudur_cafe_first_cleaning' },
    6: { when: { group: 5 }, play: 'dialog_rudur_cafe_second_cleaning' },
    7: { when: { group: 6 }, play: 'dialog_rudur_cafe_after_group_6' },
    8: { when: { group: 7 }, play: 'dialog_rudur_cafe_central_table' },
    9: { when: { group: 8 }, play: 'dialog_rudur_cafe_after_group_8' },
    10: { when: { group: 9 }, play: 'dialog_rudur_cafe_sofa' },
    11: { when: { group: 10 }, play: 'dialog_rudur_cafe_after_group_10' },
    12: { when: { group: 11 }, play: 'dialog_rudur_cafe_table_items' },
    13: { when: { group: 12 }, play: 'dialog_rudur_cafe_lighting' },
    14: { when: { group: 13 }, play: 'dialog_rudur_cafe_bar_table' },
    15: { when: { group: 14 }, play: 'dialog_rudur_cafe_bar_chairs' },
    16: { when: { group: 15 }, play: 'dialog_rudur_cafe_bar_plant' },
    17: { when: { group: 16 }, play: 'dialog_rudur_cafe_first_wall_decor' },
    18: { when: { group: 17 }, play: 'dialog_rudur_cafe_figure' },
    19: { when: { group: 18 }, play: 'dialog_rudur_cafe_counter' },
    20: { when: { group: 19 }, play: 'dialog_rudur_cafe_shelf' },
    21: { when: { group: 20 }, play: 'dialog_rudur_cafe_signboard' },
    22: { when: { group: 21 }, play: 'dialog_rudur_cafe_counter_chairs' },
    23: { when: { group: 22 }, play: 'dialog_rudur_cafe_second_wall_decor' },
    24: { when: { group: 23 }, play: 'dialog_rudur_cafe_third_wall_decor' },
    25: {
      when: { group: 24 },
      play: [
        gather(onSpots('Robin', 'Doravi', 'Cheng', 'Rudur')),
        lock('Robin', { isLookingLocked: true, isMovingLocked: true }),
        act('Robin', 'drink', 'approve'),
        unlock('Robin'),
        'dialog_rudur_cafe_coffee',
      ],
    },
    26: { when: 'finished', play: [enter('Doravi', 'Robin'), 'dialog_rudur_cafe_next_room'], leaves: true },
  },
};
