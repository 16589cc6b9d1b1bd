import { enter, exit } from '../cues';
import type { Story } from '../Story';

export const desertHouse: Story = {
  steps: {
    1: { play: 'dialog_desert_house_start' },
    2: {
      when: 'cleaned',
      play: [
        'dialog_desert_house_after_cleaning_part_1',
        exit('Sheikh'),
        'dialog_desert_house_after_cleaning_part_2',
      ],
    },
    3: { when: { group: 3 }, play: 'dialog_desert_house_after_demolition' },
    4: { when: { group: 4 }, play: 'dialog_desert_house_first_floor' },
    5: { when: { group: 6 }, play: 'dialog_desert_house_stairs' },
    // No step has the number 6. The others keep theirs, since saved games contain them.
    7: {
      when: { group: 7 },
      play: [
        'dialog_desert_house_second_floor_part_1',
        exit('Hakim'),
        'dialog_desert_house_second_floor_part_2',
      ],
    },
    8: { when: { group: 9 }, play: [enter('Hakim'), 'dialog_desert_house_right_annex'] },
    9: { when: { group: 11 }, play: 'dialog_desert_house_carpet' },
    10: { when: { group: 15 }, play: 'dialog_desert_house_fountain' },
    11: { when: { group: 18, task: 21 }, play: 'dialog_desert_house_rack' },
    12: {
      when: { group: 19 },
      play: [
        'dialog_desert_house_after_group_19_part_1',
        enter('Sheikh'),
        'dialog_desert_house_after_group_19_part_2',
      ],
    },
    13: { when: { group: 20 }, play: 'dialog_desert_house_truth' },
    14: { when: { group: 21 }, play: ['dialog_desert_house_where_statue', exit('Sheikh', 'Hakim')] },
    // Both have left with the step before; this is in case anything has brought them back.
    15: { when: { group: 22 }, play: ['dialog_desert_house_lighting', exit('Sheikh', 'Hakim')] },
    16: {
      when: { group: 23 },
      play: [enter('Sheikh', 'Hakim', 'Doravi', 'Robin'), 'dialog_desert_house_end'],
      after: exit('Sheikh', 'Doravi', 'Robin'),
    },
    17: {
      when: 'finished',
      play: [enter('Doravi', 'Robin', 'Sheikh'), 'dialog_desert_house_next_room'],
      leaves: true,
    },
  },
};
