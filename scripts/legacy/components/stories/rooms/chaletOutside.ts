import type { Story } from '../Story';

export const chaletOutside: Story = {
  steps: {
    1: { play: 'dialog_chalet_outside_start' },
    2: { when: { group: 1 }, play: 'dialog_chalet_outside_after_group1' },
    3: { when: { group: 2 }, play: 'dialog_chalet_outside_after_group2' },
    4: { when: { group: 3 }, play: 'dialog_chalet_outside_after_group3' },
    5: { when: { group: 4 }, play: 'dialog_chalet_outside_after_group4' },
    6: { when: { group: 7 }, play: 'dialog_chalet_outside_after_group7' },
    7: { when: { group: 9 }, play: 'dialog_chalet_outside_after_group9' },
    8: {
      when: { group: 11 },
      play: ['dialog_chalet_outside_after_group11_part1', 'dialog_chalet_outside_after_group11_part2'],
    },
    9: { when: { group: 14 }, play: 'dialog_chalet_outside_after_group14' },
    10: { when: { group: 16 }, play: 'dialog_chalet_outside_after_group16' },
    11: { when: { group: 17 }, play: 'dialog_chalet_outside_after_group17' },
    12: { when: { group: 18 }, play: 'dialog_chalet_outside_after_group18' },
    13: { when: { group: 21 }, play: 'dialog_chalet_outside_after_group21' },
    14: { when: { group: 24 }, play: 'dialog_chalet_outside_after_group24' },
    // There is no group 27, whatever the dialog's name says.
    15: { when: { group: 26 }, play: 'dialog_chalet_outside_after_group27' },
    16: { when: 'finished', leaves: true },
  },
};
