import { ActionTasks } from '../../meta/RoomEvents';
import { at } from '../actors';
import { gather, hide, open, pause, tell } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-247, -83, 2.09, 1);
const Robin = at(-155, -38, 1.89, 1);
const Margo = at(-41, -6, 1.55, -1);
const Amber = at(39, 11, 1.44, 1);
const Annette = at(103, 0, 1.49, -1);

export const castleGreenhouse: Story = {
  steps: {
    1: { before: open({ Robin, Doravi, Margo, Amber }), play: 'dialog_castle_greenhouse_beginning' },
    2: { when: { group: 1 }, play: 'dialog_castle_greenhouse_walls' },
    3: { when: { group: 2 }, play: 'dialog_castle_greenhouse_windows' },
    4: { when: { group: 4 }, play: 'dialog_castle_greenhouse_fixed_windows' },
    5: { when: { group: 5 }, play: 'dialog_castle_greenhouse_arch' },
    6: { when: { group: 7 }, play: 'dialog_castle_greenhouse_oven' },
    7: { when: { group: 8 }, play: 'dialog_castle_greenhouse_rack', after: hide('Margo', 'Amber') },
    8: { when: { group: 11 }, play: 'dialog_castle_greenhouse_working_space_part1' },
    9: { when: { group: 13 }, play: 'dialog_castle_greenhouse_working_space_part2' },
    10: { when: { group: 14 }, play: 'dialog_castle_greenhouse_shelf' },
    11: { when: { group: 15 }, play: 'dialog_castle_greenhouse_shelf_items' },
    12: {
      when: { group: 17 },
      play: [tell(ActionTasks.START_FOUNTAIN), pause(2), 'dialog_castle_greenhouse_fountain'],
    },
    13: {
      when: { group: 18 },
      before: gather({ Robin, Doravi, Amber, Annette }),
      play: 'dialog_castle_greenhouse_tea_table',
    },
    14: {
      when: { group: 20 },
      before: gather({ Robin, Doravi, Amber, Annette, Margo }),
      play: 'dialog_castle_greenhouse_tea_table_items',
    },
    15: { when: { group: 22 }, play: 'dialog_castle_greenhouse_tea_table_eating' },
    16: { when: { group: 23 }, play: 'dialog_castle_greenhouse_bonsai' },
    17: { when: { group: 25 }, play: 'dialog_castle_greenhouse_ending' },
    18: { when: 'finished', leaves: true },
  },
};
