import { hideAtOnce, show } from '../cues';
import type { Story } from '../Story';
import { talk } from '../talk';

const robinComes = show(['Party_Office_Robin'], { withoutAnimation: true });

export const officeParty: Story = {
  steps: {
    1: {
      play: [
        hideAtOnce('Party_Office_Robin'),
        talk('dialog_party_intro_in_room', { fromLine: { 2: robinComes } }),
        // Again, for players who skip the dialog.
        robinComes,
      ],
      movesOn: 'atEnd',
    },
    2: { when: { group: 2 }, play: 'dialog_party_discoball', formerNumbers: [3] },
    4: { when: { group: 5 }, play: 'dialog_party_cocktails' },
    5: {
      when: { task: 7 },
      play: [show(['Party_Office_Rudur'], { withoutAnimation: true }), 'dialog_party_rudur'],
    },
    6: { when: { group: 9 }, play: 'dialog_party_garlands' },
    7: { when: { group: 10 }, play: 'dialog_party_dj_desk' },
    8: { when: { group: 11 }, play: 'dialog_party_treats' },
    9: { when: { group: 13 }, play: 'dialog_party_neon' },
  },
};
