import { at } from '../actors';
import { gather, hide, join, open } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-168, -73, 1.62, 1);
const Robin = at(-305, -57, 1.59, 1);
const Surfer = at(281, -49, 1.39, -1);
const Kiana = at(162, -72, 1.41, -1);

export const motorHome: Story = {
  steps: {
    1: { before: open({ Robin, Doravi }), play: 'motor_home_beginning' },
    2: { when: { group: 1 }, play: 'motor_home_branches' },
    3: { when: { group: 2 }, before: gather({ Robin, Doravi, Surfer, Kiana }), play: 'motor_home_fireplace' },
    4: { when: { group: 3 }, play: 'motor_home_tires' },
    5: { when: { group: 5 }, play: 'motor_home_new_tires' },
    6: { when: { group: 6 }, play: 'motor_home_van_color' },
    7: { when: { group: 8 }, play: 'motor_home_wall_inside' },
    8: { when: { group: 9 }, play: 'motor_home_sofa' },
    9: { when: { group: 10 }, play: 'motor_home_sofa_decor' },
    10: { when: { group: 11 }, play: 'motor_home_old_dryer' },
    11: { when: { group: 12 }, play: 'motor_home_new_dryer' },
    12: { when: { group: 14 }, play: 'motor_home_windows' },
    13: { when: { group: 16 }, play: 'motor_home_decor', after: hide('Surfer', 'Kiana') },
    14: { when: { group: 17 }, play: 'motor_home_curtains' },
    15: { when: { group: 18 }, play: 'motor_home_plants' },
    16: { when: { group: 19 }, before: gather({ Robin, Doravi, Surfer, Kiana }), play: 'motor_home_table' },
    17: { when: { group: 20 }, play: 'motor_home_ice_box' },
    18: { when: { group: 22 }, play: 'motor_home_ladder', after: hide('Doravi', 'Kiana') },
    19: { when: { group: 23 }, play: 'motor_home_surf_board' },
    20: { when: { group: 24 }, play: 'motor_home_surf_decor', after: hide('Surfer') },
    21: {
      when: { group: 25 },
      before: gather({ Robin, Doravi, Kiana }),
      play: ['motor_home_fire_part1', join('Surfer', Surfer), 'motor_home_fire_part2'],
    },
    22: { when: { group: 26 }, play: 'motor_home_ending' },
    23: { when: 'finished', leaves: true },
  },
};
