import { make } from '@quorvane/stage';
import { changingParts } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { jet } from '#assets/rooms/fountain';
import { stateTask } from '#scripts/legacy/components/meta/items/characterItemMetaComponent';
import { House_Desert_Fountain_Controller } from '#scripts/legacy/components/prefab-particles/House_Desert_Fountain_Controller';
import { design } from './art/design';

const MEET_HAKIM = 1;
const START_FOUNTAIN = 17;

const water = jet('desertHouse', design, 'FountainTop', '2');
const potFalls = changingParts('desertHouse', design, 'FountainTop', [
  { part: 'potFalls', fromTask: START_FOUNTAIN },
]);

/** The fountain's water. In the first look it also falls from pot to pot. */
function fountain(variant: number) {
  const { nodes } = water();
  return { nodes: variant === 1 ? [...potFalls().nodes, ...nodes] : nodes };
}

/**
 * He comes with a task, which `visits` can't say, and leaves in the middle of step 7. From step 9 on, this is the
 * same as in `visits`.
 */
const hakim = {
  stateTask: [
    new stateTask({ taskId: MEET_HAKIM, active: true }),
    new stateTask({ tutorialStep: 8, active: false }),
    new stateTask({ tutorialStep: 9, active: true }),
    new stateTask({ tutorialStep: 15, active: false }),
    new stateTask({ tutorialStep: 17, active: true }),
  ],
};

export const { room, places, figure } = designedRoom('desertHouse', design, {
  people: { Hakim: hakim },
  moving: { FountainTop: fountain },
  story: () => ({ components: [make(House_Desert_Fountain_Controller)] }),
});
