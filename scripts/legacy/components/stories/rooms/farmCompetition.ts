import { at, find } from '../actors';
import { act, aside, freeze, hide, lock, open, playOnce, pose, show, unlock } from '../cues';
import type { Cue, Story } from '../Story';

const HORSE = 'Farm_Competition_Horse_0';
const Doravi = at(185, -98, 1.67, -1);
const Robin = at(74, -83, 1.67, -1);
const Vincent = at(-231, -84, 1.69, -1);
const Annette = at(-115, -77, 1.65, 1);
const Eve = at(-27, -122, 1.66, 1);

const cleanHorse: Cue = async () => {
  const lockedInitAnimation = { name: 'idleHappy', loop: true };
  const locks = { isInitAnimationLocked: true, isAnimationLocked: true, lockedInitAnimation };
  unlock(HORSE)();
  // Saved before it can be seen, so that the horse stays clean whatever happens.
  lock(HORSE, { ...locks, lockedSkin: 'clean' })();
  find(HORSE)?.setSkin('clean');
  await playOnce(HORSE, ['petHorse', 'horseHappy'], { forceAnimation: true });
  freeze(HORSE, 'idleHappy')();
};

export const farmCompetition: Story = {
  steps: {
    1: {
      before: open({ Robin, Doravi, Vincent, Eve, Annette, [HORSE]: {} }),
      play: 'dialog_farm_competition_beginning',
    },
    2: { when: { group: 1 }, play: 'dialog_farm_competition_obstacles' },
    3: { when: { group: 2 }, play: 'dialog_farm_competition_field', after: hide('Vincent') },
    4: { when: { group: 3 }, play: 'dialog_farm_competition_grass' },
    5: { when: { group: 4 }, play: 'dialog_farm_competition_fence' },
    6: { when: { group: 5 }, play: 'dialog_farm_competition_barriers' },
    7: { when: { group: 7 }, play: 'dialog_farm_competition_horse_still' },
    8: { when: { group: 8 }, play: 'dialog_farm_competition_flowers' },
    9: {
      when: { group: 9 },
      play: [
        pose({ Robin, Eve, Annette, Doravi: at(200, -45, 1.37, 1) }),
        aside(cleanHorse),
        act('Doravi', 'petHorse'),
        'dialog_farm_competition_horse_cleaning',
      ],
    },
    10: { when: { group: 10 }, play: 'dialog_farm_competition_horse_equipment' },
    11: { when: { group: 12 }, play: 'dialog_farm_competition_tribune' },
    12: { when: { group: 13 }, play: 'dialog_farm_competition_seats' },
    13: { when: { group: 14 }, play: 'dialog_farm_competition_pedestal' },
    14: { when: { group: 15 }, play: [show(['Vincent']), 'dialog_farm_competition_award'] },
    15: { when: { group: 17 }, play: 'dialog_farm_competition_jury' },
    16: { when: { group: 19 }, play: 'dialog_farm_competition_logo' },
    17: { when: { group: 20 }, play: 'dialog_farm_competition_ending' },
    18: { when: 'finished', leaves: true },
  },
};
