import { calm, enter, exit, panic, startle, stopPanic } from '../cues';
import type { Story } from '../Story';

/** Armour, a map and a safe behind it all. */
export const chengTrophyRoom: Story = {
  steps: {
    1: { play: [enter('Cheng'), 'dialog_cheng_trophyroom_start'] },
    2: { when: { group: 1 }, play: 'dialog_cheng_trophyroom_first_cleaning' },
    3: { when: { group: 2 }, play: 'dialog_cheng_trophyroom_second_cleaning' },
    4: { when: { group: 3 }, play: 'dialog_cheng_trophyroom_map' },
    5: { when: { group: 4 }, play: 'dialog_cheng_trophyroom_after_group_4' },
    6: { when: { group: 5 }, play: 'dialog_cheng_trophyroom_lighting' },
    7: { when: { group: 6 }, play: 'dialog_cheng_trophyroom_carpet' },
    8: { when: { group: 7 }, play: 'dialog_cheng_trophyroom_table' },
    9: { when: { group: 8 }, play: 'dialog_cheng_trophyroom_diorama' },
    10: { when: { group: 9 }, play: 'dialog_cheng_trophyroom_chairs' },
    11: { when: { group: 10 }, play: 'dialog_cheng_trophyroom_work_table' },
    12: { when: { group: 11 }, play: 'dialog_cheng_trophyroom_work_items' },
    13: { when: { group: 12 }, play: 'dialog_cheng_trophyroom_work_chair' },
    14: { when: { group: 13 }, play: 'dialog_cheng_trophyroom_armor_stand' },
    15: { when: { group: 14 }, play: 'dialog_cheng_trophyroom_armor' },
    16: { when: { group: 15 }, play: 'dialog_cheng_trophyroom_racks' },
    17: { when: { group: 16 }, play: 'dialog_cheng_trophyroom_left_cabinet' },
    18: { when: { group: 17 }, play: 'dialog_cheng_trophyroom_left_cabinet_items' },
    19: { when: { group: 19 }, play: 'dialog_cheng_trophyroom_right_cabinet_items' },
    20: { when: { group: 20 }, play: 'dialog_cheng_trophyroom_left_decor' },
    21: { when: { group: 21 }, play: 'dialog_cheng_trophyroom_right_decor' },
    22: { when: { group: 22 }, play: 'dialog_cheng_trophyroom_pedestals', after: exit('Cheng') },
    23: { when: { group: 23 }, play: 'dialog_cheng_trophyroom_left_statue' },
    24: {
      when: { group: 24 },
      play: [enter('Cheng'), panic('Robin'), startle('Doravi'), 'dialog_cheng_trophyroom_right_statue'],
      after: [stopPanic('Robin'), calm('Doravi')],
    },
    25: { when: { group: 25 }, play: 'dialog_cheng_trophyroom_central_statue' },
    26: { when: { group: 26 }, play: 'dialog_cheng_trophyroom_left_table' },
    27: { when: { group: 27 }, play: 'dialog_cheng_trophyroom_left_table_decor' },
    28: { when: { group: 28 }, play: 'dialog_cheng_trophyroom_open_safe' },
    29: { when: { group: 29 }, play: 'dialog_cheng_trophyroom_get_relic' },
    30: { when: { group: 30 }, play: 'dialog_cheng_trophyroom_close_safe' },
    31: { when: { group: 31 }, play: 'dialog_cheng_trophyroom_hide_safe' },
    32: {
      when: 'finished',
      play: [enter('Doravi', 'Robin', 'Cheng'), 'dialog_cheng_trophyroom_next_room'],
      leaves: true,
    },
  },
};
