import { enter, exit, pause } from '../cues';
import type { Story } from '../Story';

export const treehouse: Story = {
  steps: {
    1: { play: 'dialog_surfer_treehouse_before_cleaning' },
    2: { when: 'cleaned', play: [enter('Kiana'), pause(2), 'dialog_surfer_treehouse_after_cleaning'] },
    3: { when: { group: 2, task: 3 }, play: 'dialog_surfer_treehouse_fence' },
    4: { when: { group: 5 }, play: 'dialog_surfer_treehouse_house' },
    5: { when: { group: 6, task: 7 }, play: 'dialog_surfer_treehouse_nest' },
    // No step has the number 6. The others keep theirs, since saved games contain them.
    7: { when: { group: 8, task: 13 }, play: [enter('Bird'), pause(2), 'dialog_surfer_treehouse_dream'] },
    8: { when: { group: 9 }, play: ['dialog_surfer_treehouse_9_group', exit('Robin')] },
    9: { when: { group: 11, task: 19 }, play: 'dialog_surfer_treehouse_lamp' },
    10: { when: { group: 12 }, play: 'dialog_surfer_treehouse_music' },
    11: { when: { group: 13 }, play: 'dialog_surfer_treehouse_mask' },
    12: { when: { group: 14 }, play: [enter('Robin'), 'dialog_surfer_treehouse_totem'] },
    13: {
      when: { group: 15 },
      play: [enter('Robin', 'Doravi'), 'dialog_surfer_treehouse_complete'],
      after: exit('Robin', 'Doravi'),
    },
    14: {
      when: 'finished',
      play: [enter('Doravi', 'Robin'), 'dialog_surfer_treehouse_next_room'],
      leaves: true,
    },
  },
};
