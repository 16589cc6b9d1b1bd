import { at } from '../actors';
import { gather, hide, join } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-240, -174.8, 1.78, 1);
const Robin = at(-107, -147, 1.7, 1);
const Amber = at(261.5, -155.5, 1.71, 1);
const Emily = at(153.5, -181, 1.72, 1);
const Margo = at(343, -178, 1.76, -1);
const Annette = at(162.5, -166.5, 1.73, -1);
const Ravadu = at(413, -149, 1.72, -1);

export const musicBar: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin, Amber }), play: 'music_bar_beginning', after: hide('Amber') },
    2: { when: { group: 1 }, play: ['music_bar_trash_part1', 'music_bar_trash_part2'] },
    3: {
      when: { group: 2 },
      before: gather({ Doravi, Robin, Amber }),
      play: 'music_bar_old_furniture',
      after: hide('Doravi'),
    },
    4: { when: { group: 3 }, play: 'music_bar_hall_repair' },
    5: {
      when: { group: 4 },
      before: gather({ Robin, Amber }),
      play: ['music_bar_barroom_furniture_part1', join('Emily', Emily), 'music_bar_barroom_furniture_part2'],
    },
    6: { when: { group: 5 }, play: 'music_bar_barroom_decor' },
    7: { when: { group: 6 }, play: 'music_bar_old_instruments' },
    8: { when: { group: 7 }, play: 'music_bar_scene_repair' },
    9: { when: { group: 8 }, play: 'music_bar_new_instruments1' },
    10: { when: { group: 9 }, play: 'music_bar_new_instruments2', after: hide('Amber', 'Emily') },
    11: {
      when: { group: 10 },
      before: gather({ Emily, Robin, Amber }),
      play: 'music_bar_scene_decor',
      after: hide('Emily'),
    },
    12: { when: { group: 11 }, before: gather({ Doravi, Robin, Amber }), play: 'music_bar_scene_amber' },
    13: { when: { group: 12 }, play: 'music_bar_wall_decor' },
    14: {
      when: { group: 13 },
      before: gather({ Doravi, Robin, Amber, Annette, Margo, Ravadu }),
      play: 'music_bar_hall_new_tables',
      after: hide('Doravi', 'Robin'),
    },
    15: {
      when: { group: 14 },
      before: gather({ Doravi, Robin, Amber, Annette, Margo, Ravadu }),
      play: ['music_bar_hall_rehearsal_part1', 'music_bar_hall_rehearsal_part2'],
      after: hide('Annette', 'Margo', 'Ravadu'),
    },
    16: { when: { group: 15 }, play: 'music_bar_hall_new_chairs', after: hide('Amber') },
    17: { when: { group: 16 }, before: gather({ Doravi, Robin, Amber }), play: 'music_bar_hall_vip_places' },
    18: { when: { group: 17 }, play: 'music_bar_hall_item_tables' },
    19: { when: 'finished', leaves: true },
  },
};
