import { aside, enter, exit, pause } from '../cues';
import type { Story } from '../Story';

export const captainCabin: Story = {
  steps: {
    1: { play: 'dialog_captain_cabin_intro' },
    2: { when: 'cleaned', play: 'dialog_captain_cabin_after_cleaning', after: exit('William') },
    3: { when: { group: 5, task: 6 }, play: 'dialog_captain_cabin_podium_decorated' },
    4: { when: { group: 6, task: 10 }, play: 'dialog_captain_cabin_bed' },
    5: { when: { group: 8, task: 16 }, play: 'dialog_captain_cabin_trophy' },
    6: { when: { group: 14 }, play: [enter('William'), 'dialog_captain_cabin_carpet'] },
    7: {
      when: 'finished',
      play: [aside(pause(1), enter('Doravi', 'Robin', 'Kiana')), 'dialog_captain_cabin_next_room'],
      leaves: true,
    },
  },
};
