import { enter, exit, hide } from '../cues';
import { restoreHud } from '../hud';
import type { Story } from '../Story';
import { talk } from '../talk';

export const richladyBathroom: Story = {
  sharedCounterStart: 90,
  steps: {
    90: {
      play: talk('dialog_room4_entrance', { fromLine: { 8: exit('Amber') } }),
      movesOn: 'atEnd',
      rests: true,
    },
    // `restoreHud` is only there to be safe: the cleaning brings the interface back itself.
    91: { when: 'cleaned', after: restoreHud, rests: true },
    92: { when: { group: 7 }, play: 'dialog_room4_first_tasks_reward_continued', movesOn: 'atEnd' },
    93: {
      when: { group: 9 },
      play: talk('dialog_room4_bath_scene_part_1', { fromLine: { 4: hide('Robin') } }),
      movesOn: 'atEnd',
    },
    94: {
      when: 'finished',
      // `enter()` is for everybody.
      play: [enter(), 'dialog_room4_offer_next_room', exit('Doravi', 'Robin')],
      leaves: true,
      // The next room's story begins with this number.
      next: 95,
    },
  },
};
