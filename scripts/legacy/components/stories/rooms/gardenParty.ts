import { enter, hide, show } from '../cues';
import type { Story } from '../Story';

export const gardenParty: Story = {
  steps: {
    1: {
      play: [enter('Party_Garden_Amber'), 'dialog_garden_party_intro_in_room', hide('Party_Garden_Amber')],
      movesOn: 'atEnd',
    },
    2: { when: { group: 7 }, play: 'dialog_garden_party_discoball' },
    3: {
      when: { task: 8 },
      play: [show(['Party_Garden_Amber'], { withoutAnimation: true }), 'dialog_garden_party_amber'],
    },
    4: { when: { group: 14 }, play: 'dialog_garden_party_dancefloor' },
    5: {
      when: { task: 15 },
      play: [show(['Party_Office_Rudur'], { withoutAnimation: true }), 'dialog_garden_party_rudur'],
    },
    6: { when: { group: 16 }, play: 'dialog_garden_party_dj_desk' },
  },
};
