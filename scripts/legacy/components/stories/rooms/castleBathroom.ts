import { CastleBathroomSceneMetaComponent } from '#scripts/meta/components/rooms/CastleBathroomSceneMetaComponent';
import { at } from '../actors';
import { gather, hide, join, open, pause, place, scenery } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-143, 8, 2.02, 1);
const Robin = at(-312, 10, 2.23, 1);
const Margo = at(87, 17, 2, -1);
const Amber = at(267, 24, 1.98, 1);

export const castleBathroom: Story = {
  steps: {
    1: { before: open({ Robin, Doravi, Margo }), play: 'dialog_castle_bathroom_beginning' },
    2: { when: { group: 1 }, play: 'dialog_castle_bathroom_pillars' },
    3: {
      when: { group: 2 },
      before: gather({ Robin, Doravi, Margo }),
      play: [
        'dialog_castle_bathroom_amber_appears_part1',
        join('Amber', Amber),
        'dialog_castle_bathroom_amber_appears_part2',
      ],
    },
    4: { when: { group: 3 }, play: 'dialog_castle_bathroom_amber_talk', after: hide('Margo', 'Amber') },
    5: { when: { group: 4 }, play: 'dialog_castle_bathroom_discuss_margo_amber' },
    6: { when: { group: 7 }, play: 'dialog_castle_bathroom_windows_part1' },
    7: { when: { group: 8 }, play: 'dialog_castle_bathroom_windows_part2' },
    8: { when: { group: 10 }, play: 'dialog_castle_bathroom_after_group_10' },
    9: { when: { group: 11 }, play: 'dialog_castle_bathroom_plants' },
    10: { when: { group: 12 }, play: 'dialog_castle_bathroom_pool_part1' },
    11: {
      when: { group: 14 },
      before: gather({ Robin, Doravi }),
      play: [
        'dialog_castle_bathroom_pool_part2',
        join('Amber', Amber),
        join('Margo', Margo),
        'dialog_castle_bathroom_pool_part3',
      ],
    },
    12: { when: { group: 15 }, play: 'dialog_castle_bathroom_pool_part4' },
    13: {
      when: { group: 17 },
      before: gather({ Robin, Doravi, Amber, Margo }),
      play: [
        'dialog_castle_bathroom_before_bath_part1',
        hide('Robin'),
        'dialog_castle_bathroom_before_bath_part2',
      ],
    },
    14: {
      when: { group: 18 },
      play: [
        hide(),
        scenery(CastleBathroomSceneMetaComponent, (room) => room.startBathing()),
        pause(5),
        'dialog_castle_bathroom_in_bath_part1',
      ],
    },
    15: { when: { group: 19 }, play: 'dialog_castle_bathroom_in_bath_part2' },
    16: {
      when: { group: 20 },
      play: [
        scenery(CastleBathroomSceneMetaComponent, (room) => room.stopBathing()),
        pause(3),
        place({ Doravi, Amber, Margo }),
        'dialog_castle_bathroom_after_bath',
      ],
    },
    17: { when: 'finished', leaves: true },
  },
};
