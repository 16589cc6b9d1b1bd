import { asDrawn, at, mirrored } from '../actors';
import { act, aside, enter, gather, keep } from '../cues';
import type { Story } from '../Story';

export const surferTerrace: Story = {
  steps: {
    1: { when: { group: 2 }, play: 'dialog_surfer_roof_platform' },
    2: { when: { group: 4 }, play: 'dialog_surfer_roof_plant' },
    3: { when: { group: 5 }, play: 'dialog_surfer_roof_remove_water' },
    4: { when: { group: 7 }, play: 'dialog_surfer_roof_new_water' },
    5: { when: { group: 9 }, play: 'dialog_surfer_roof_decor' },
    6: { when: { group: 13 }, play: 'dialog_surfer_roof_arc' },
    7: { when: { group: 16 }, play: 'dialog_surfer_roof_umbrella' },
    8: { when: { group: 22 }, play: 'dialog_surfer_roof_grill' },
    9: {
      when: { group: 23 },
      play: [
        gather({ Robin: asDrawn, Doravi: asDrawn, Surfer: mirrored, Kiana: asDrawn }, { isForced: true }),
        'dialog_surfer_roof_fence',
      ],
    },
    10: {
      when: { group: 24 },
      play: [
        gather(
          {
            Robin: at(-240, 59.5, 0.61, 1),
            Doravi: at(66, 39, 0.63, -1),
            Surfer: at(-153, 15, 0.7, 1),
            Kiana: at(-50, -8, 0.7, -1),
          },
          { isForced: true },
        ),
        aside(act('Doravi', 'approve')),
        aside(act('Robin', 'approve')),
        keep('Surfer', 'proposalStart', 'proposalIdle'),
        keep('Kiana', 'proposalStart', 'proposalIdle'),
        'dialog_surfer_roof_talk_surfer',
        aside(act('Surfer', 'proposalEnd')),
        aside(act('Kiana', 'proposalEnd')),
      ],
    },
    11: { when: { group: 25 }, play: 'dialog_surfer_roof_talk_kiana' },
    12: { when: 'finished', play: [enter('Doravi', 'Robin'), 'dialog_surfer_roof_next_room'], leaves: true },
  },
};
