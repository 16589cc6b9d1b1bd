import { gather, hide, hideAtOnce, onSpots, show } from '../cues';
import type { Story } from '../Story';

const adults = onSpots('Robin', 'Doravi', 'Tom', 'Annette');

export const artistGarden: Story = {
  sharedCounterStart: 95,
  steps: {
    95: {
      play: [
        hideAtOnce('Tom'),
        'dialog_room5_entrance_part_1',
        hide('Eve'),
        show(['Tom'], { withoutAnimation: true }),
        'dialog_room5_entrance_part_2',
        hide('Tom', 'Annette'),
      ],
      movesOn: 'atEnd',
    },
    96: {
      when: 'halfAward',
      before: gather(adults),
      play: 'dialog_room5_half_done',
      after: hide('Tom', 'Annette'),
    },
    97: { when: { group: 7 }, before: gather(adults), play: 'dialog_room5_ending' },
    // The next room's story begins with 99.
    98: { when: 'finished', play: 'dialog_room5_offer_next_room', leaves: true, next: 99 },
  },
};
