import { GrannieGardenSceneMetaComponent } from '#scripts/meta/components/rooms/GrannieGardenSceneMetaComponent';
import { at } from '../actors';
import { fadeTaskParts, gather, hide, scenery } from '../cues';
import type { Story } from '../Story';

const Doravi = at(148, -196, 2.09, -1);
const Grannie = at(-130.5, -229.5, 2, 1);
const Rudur = at(-231.5, -180.5, 2.01, 1);
/** Where the two stand until Grannie comes. */
const start = { Doravi: at(-241.3, -190.6, 2.13, 1), Rudur: at(193, -203, 2.23, -1) };

export const grannieGarden: Story = {
  steps: {
    1: { before: gather({ Doravi: start.Doravi, Rudur: start.Rudur }), play: 'grannie_garden_beginning' },
    2: { when: { group: 1 }, play: 'grannie_garden_cleaning' },
    3: { when: { group: 2 }, play: 'grannie_garden_landscape' },
    4: { when: { group: 4 }, play: 'grannie_garden_remove_terrace' },
    5: { when: { group: 5 }, play: ['grannie_garden_new_terrace_part1', 'grannie_garden_new_terrace_part2'] },
    6: { when: { group: 6 }, before: gather({ Doravi, Rudur, Grannie }), play: 'grannie_garden_new_roof' },
    7: { when: { group: 7 }, play: 'grannie_garden_chair' },
    8: { when: { group: 8 }, play: 'grannie_garden_decor_terrace' },
    9: { when: { group: 9 }, play: ['grannie_garden_decor_pond_part1', 'grannie_garden_decor_pond_part2'] },
    10: { when: { group: 10 }, play: 'grannie_garden_tree' },
    11: { when: { group: 11 }, play: 'grannie_garden_decor_tree' },
    12: { when: { group: 13 }, play: 'grannie_garden_gazebo' },
    13: { when: { group: 14 }, play: 'grannie_garden_flowers' },
    14: { when: { group: 15 }, play: 'grannie_garden_crane' },
    15: {
      when: { group: 17 },
      play: 'grannie_garden_tea',
      after: [hide('Doravi'), scenery(GrannieGardenSceneMetaComponent, (garden) => garden.startDarkness())],
    },
    16: {
      when: { group: 18 },
      play: [fadeTaskParts(30), 'grannie_garden_end_episode'],
    },
    17: { when: 'finished', leaves: true },
  },
};
