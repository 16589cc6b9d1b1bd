import { at, find } from '../actors';
import { act, aside, freeze, playOnce, pose, unlock } from '../cues';
import type { Cue, Story } from '../Story';

const Doravi = at(373, -60, 1.1, -1);
const Rudur = at(47, -90, 1.25, 1);
const Robin = at(-88, -90, 1.25, 1);

const still = { isLookingLocked: true, isMovingLocked: true };

const thaw: Cue = () => {
  const doravi = find('Doravi');
  // A hidden character can't play animations.
  if (doravi) doravi.node.active = true;
  unlock('Doravi')();
  aside(act('Doravi', 'freezingEnd'))();
};

export const chilloutXmas: Story = {
  steps: {
    1: {
      play: [
        pose({ Doravi, Rudur, Robin }),
        aside(() => playOnce('Doravi', ['freezingStart']), freeze('Doravi', 'freezingIdle', still)),
        'dialog_christmas_intro_in_room',
      ],
    },
    2: { when: { task: 1 }, play: 'dialog_christmas_window' },
    3: { when: { placed: 'group8' }, play: [thaw, 'dialog_christmas_fireplace'] },
    4: { when: { task: 3 }, play: 'dialog_christmas_box' },
    5: { when: { placed: 'group3' }, play: 'dialog_christmas_tree' },
    6: { when: { placed: 'group4' }, play: 'dialog_christmas_tree_decor' },
    7: { when: { placed: 'group5' }, play: 'dialog_christmas_gift' },
    8: { when: { placed: 'group1' }, play: 'dialog_christmas_walls' },
    9: { when: { placed: 'group10' }, play: 'dialog_christmas_carpet' },
    10: { when: { placed: 'group14' }, play: 'dialog_christmas_complete' },
  },
};
