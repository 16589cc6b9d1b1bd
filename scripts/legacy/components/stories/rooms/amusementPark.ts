import { AmusementParkSceneMetaComponent } from '#scripts/meta/components/rooms/AmusementParkSceneMetaComponent';
import { at } from '../actors';
import { act, aside, gather, hide, open, scenery } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-206, -127, 1.81, 1);
const Robin = at(-64, -123, 1.77, 1);
const Cheng = at(372, -127, 1.81, -1);
const Rudur = at(121, -134, 1.79, 1);

export const amusementPark: Story = {
  steps: {
    1: { before: open({ Doravi, Robin, Cheng }), play: 'dialog_amusement_park_beginning' },
    2: { when: { group: 1 }, play: 'dialog_amusement_park_cleaning' },
    3: { when: { group: 2 }, play: 'dialog_amusement_park_weed' },
    4: { when: { group: 4 }, play: 'dialog_amusement_park_cabins' },
    5: { when: { group: 5 }, play: 'dialog_amusement_park_wheel' },
    6: { when: { group: 6 }, play: 'dialog_amusement_park_old_tent' },
    7: { when: { group: 9 }, play: 'dialog_amusement_park_tent' },
    8: {
      when: { group: 10 },
      play: ['dialog_amusement_park_tent_decor_part1', 'dialog_amusement_park_tent_decor_part2'],
    },
    9: { when: { group: 11 }, play: 'dialog_amusement_park_shooting_range' },
    10: { when: { group: 12 }, play: 'dialog_amusement_park_shooting_range_prize', after: hide('Cheng') },
    11: { when: { group: 13 }, play: 'dialog_amusement_park_carousel_horses' },
    12: { when: { group: 15 }, play: 'dialog_amusement_park_carousel' },
    13: {
      when: { group: 16 },
      before: gather({ Doravi, Robin, Cheng }),
      play: 'dialog_amusement_park_foodtruck',
    },
    14: { when: { group: 18 }, play: 'dialog_amusement_park_foodtruck_decor' },
    15: { when: { group: 20 }, play: 'dialog_amusement_park_tables' },
    16: { when: { group: 21 }, play: 'dialog_amusement_park_path', after: hide('Cheng') },
    17: {
      when: { group: 22 },
      play: ['dialog_amusement_park_lights_part1', 'dialog_amusement_park_lights_part2'],
    },
    18: {
      when: { group: 24 },
      before: gather({ Doravi, Robin, Cheng, Rudur }),
      play: 'dialog_amusement_park_pointer',
    },
    19: {
      when: { group: 25 },
      play: [
        scenery(AmusementParkSceneMetaComponent, (park) => park.startFireworks()),
        aside(act('Rudur', 'idleAction')),
        aside(act('Robin', 'approve')),
        act('Doravi', 'joy'),
        'dialog_amusement_park_fireworks',
      ],
    },
    20: { when: 'finished', leaves: true },
  },
};
