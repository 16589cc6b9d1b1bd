import { GenderPartySceneMetaComponent } from '#scripts/meta/components/rooms/GenderPartySceneMetaComponent';
import { at } from '../actors';
import { fadeTaskParts, gather, hide, join, pause, scenery } from '../cues';
import type { Cue, Story } from '../Story';

const Doravi = at(-341, -117, 1.89, 1);
const Robin = at(-211.5, -93.5, 1.8, 1);
const William = at(64.5, -90, 1.78, -1);
const Kiana = at(-347, -156, 2.06, 1);
const Surfer = at(166, -110.5, 1.85, -1);
const Rudur = at(180.5, -104.5, 1.81, -1);
/** Where they stand at the party itself. */
const end = {
  Doravi: at(251, -134, 2.02, -1),
  Robin: at(160, -106, 1.9, -1),
  William: at(-39, -84.5, 1.74, -1),
  Surfer: at(61, -106.5, 1.82, -1),
  Rudur: at(-254.5, -121.5, 1.94, 1),
};

const party = (act: (garden: GenderPartySceneMetaComponent) => unknown): Cue =>
  scenery(GenderPartySceneMetaComponent, act);

export const genderParty: Story = {
  steps: {
    1: {
      before: gather({ Doravi, Robin, William }),
      play: ['gender_party_beginning_part1', join('Surfer', Surfer), 'gender_party_beginning_part2'],
    },
    2: { when: { group: 1 }, play: 'gender_party_cleaning' },
    3: { when: { group: 2 }, play: 'gender_party_junk' },
    4: { when: { group: 3 }, play: 'gender_party_grass' },
    5: { when: { group: 4 }, play: 'gender_party_demolition' },
    6: { when: { group: 5 }, play: 'gender_party_fence' },
    7: { when: { group: 6 }, play: 'gender_party_plants' },
    8: { when: { group: 7 }, play: 'gender_party_pool' },
    9: { when: { group: 8 }, play: ['gender_party_decor_pool_part1', 'gender_party_decor_pool_part2'] },
    10: { when: { group: 9 }, play: 'gender_party_decor' },
    11: { when: { group: 10 }, play: 'gender_party_decor_arch', after: hide('Surfer') },
    12: {
      when: { group: 11 },
      before: gather({ Doravi, Robin, William, Rudur }),
      play: 'gender_party_smoke_bomb',
      after: hide('Rudur'),
    },
    13: { when: { group: 12 }, play: 'gender_party_furniture', after: hide('Doravi', 'Robin') },
    14: {
      when: { group: 13 },
      before: gather({ William, Surfer }),
      play: 'gender_party_food',
      after: [hide('William', 'Surfer'), party((garden) => garden.startDarkness())],
    },
    15: {
      when: { group: 14 },
      before: [fadeTaskParts(29), gather({ Rudur: end.Rudur, Kiana })],
      play: ['gender_party_light_part1', gather({ ...end, Kiana }), 'gender_party_light_part2'],
    },
    16: {
      when: { group: 15 },
      play: [party((garden) => garden.startBombs()), pause(6), 'gender_party_start'],
    },
    17: { when: 'finished', leaves: true },
  },
};
