import { WilliamCafeSceneMetaComponent } from '#scripts/meta/components/rooms/WilliamCafeSceneMetaComponent';
import { at } from '../actors';
import { aside, fadeTaskParts, gather, hide, pause, scenery } from '../cues';
import type { Cue, Story } from '../Story';

const Doravi = at(47, -19, 1.22, 1);
const Robin = at(-36, -15, 1.2, 1);
const William = at(153, 1, 1.14, -1);

const critic = (act: (cafe: WilliamCafeSceneMetaComponent) => unknown): Cue =>
  scenery(WilliamCafeSceneMetaComponent, act);

export const williamCafe: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin, William }), play: 'william_restaurant_beginning' },
    2: { when: { group: 1 }, play: 'william_restaurant_cleaning' },
    3: { when: { group: 2 }, play: 'william_restaurant_old_pictures' },
    4: { when: { group: 4 }, play: 'william_restaurant_old_furniture_middle' },
    5: { when: { group: 5 }, play: 'william_restaurant_floor' },
    6: { when: { group: 7 }, play: 'william_restaurant_terrace_floor' },
    7: { when: { group: 8 }, play: 'william_restaurant_old_furniture' },
    8: { when: { group: 11 }, play: 'william_restaurant_seafood' },
    9: { when: { group: 12 }, play: 'william_restaurant_seafood_decor' },
    10: { when: { group: 14 }, play: 'william_restaurant_terrace_chairs' },
    11: { when: { group: 15 }, play: 'william_restaurant_plants' },
    12: { when: { group: 17 }, play: 'william_restaurant_curtains' },
    13: { when: { group: 19 }, play: 'william_restaurant_chairs' },
    14: { when: { group: 21 }, play: 'william_restaurant_tables' },
    15: {
      when: { group: 22 },
      before: [fadeTaskParts(27), critic((cafe) => cafe.criticShow()), gather({ Doravi, Robin, William })],
      play: ['william_restaurant_aquarium_part1', 'william_restaurant_aquarium_part2'],
      after: hide('William'),
    },
    16: {
      when: { group: 24 },
      play: [critic((cafe) => cafe.criticEat()), pause(6), 'william_restaurant_appetizer'],
    },
    17: {
      when: { group: 25 },
      play: [critic((cafe) => cafe.criticEatIdle()), 'william_restaurant_main_course'],
    },
    18: { when: { group: 26 }, before: gather({ Doravi, Robin, William }), play: 'william_restaurant_decor' },
    19: {
      when: { group: 27 },
      after: [aside(pause(2), fadeTaskParts(32)), critic((cafe) => cafe.criticEatEnd())],
    },
    20: { when: { group: 28 }, play: ['william_restaurant_ending_part1', 'william_restaurant_ending_part2'] },
    21: { when: 'finished', leaves: true },
  },
};
