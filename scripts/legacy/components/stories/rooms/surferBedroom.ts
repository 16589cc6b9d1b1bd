import { asDrawn, mirrored } from '../actors';
import { enter, exit, gather } from '../cues';
import type { Story } from '../Story';

const company = { Robin: asDrawn, Doravi: asDrawn, Surfer: mirrored, Kiana: mirrored };

export const surferBedroom: Story = {
  steps: {
    1: { play: [enter('Kiana'), 'dialog_surfer_bedroom_start'] },
    2: { when: { group: 1 }, play: 'dialog_surfer_bedroom_box_cleaning' },
    3: { when: { group: 2 }, play: 'dialog_surfer_bedroom_bed_cleaning' },
    4: { when: { group: 3 }, play: 'dialog_surfer_bedroom_after_group_3' },
    5: { when: { group: 4 }, play: 'dialog_surfer_bedroom_after_group_4' },
    6: { when: { group: 5 }, play: 'dialog_surfer_bedroom_new_bed' },
    7: { when: { group: 6 }, play: 'dialog_surfer_bedroom_new_bedding' },
    8: { when: { group: 7 }, play: 'dialog_surfer_bedroom_new_doorway' },
    9: { when: { group: 8 }, play: 'dialog_surfer_bedroom_new_terrace' },
    10: { when: { group: 9 }, play: 'dialog_surfer_bedroom_new_canopy' },
    11: { when: { group: 10 }, play: 'dialog_surfer_bedroom_new_chair' },
    12: { when: { group: 11 }, play: 'dialog_surfer_bedroom_new_curtains' },
    13: { when: { group: 12 }, play: 'dialog_surfer_bedroom_after_group_12' },
    14: { when: { group: 13 }, play: 'dialog_surfer_bedroom_after_group_13' },
    15: { when: { group: 14 }, play: 'dialog_surfer_bedroom_after_group_14' },
    16: {
      when: { group: 15 },
      play: [gather(company, { isForced: true }), 'dialog_surfer_bedroom_after_group_15'],
      after: exit('Kiana'),
    },
    17: { when: { group: 16 }, play: [gather(company, { isForced: true }), 'dialog_surfer_bedroom_parrot'] },
    18: { when: { group: 17 }, play: 'dialog_surfer_bedroom_after_group_17' },
    19: { when: { group: 18 }, play: 'dialog_surfer_bedroom_after_group_18' },
    20: { when: { group: 19 }, play: 'dialog_surfer_bedroom_flowers', after: exit('Surfer') },
    21: {
      when: 'finished',
      play: [enter('Doravi', 'Robin'), 'dialog_surfer_bedroom_next_room'],
      leaves: true,
    },
  },
};
