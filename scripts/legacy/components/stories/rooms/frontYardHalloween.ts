import { act, aside, lock, unlock } from '../cues';
import type { Story } from '../Story';

const still = { isLookingLocked: true, isMovingLocked: true };

export const frontYardHalloween: Story = {
  steps: {
    1: { when: { placed: 'group5' }, play: 'dialog_halloween_decorate_windows' },
    2: { when: { placed: 'group7' }, play: 'dialog_halloween_signboard' },
    3: { when: { placed: 'group9' }, play: 'dialog_halloween_decorate_garage' },
    4: { when: { placed: 'group10' }, play: 'dialog_halloween_garland' },
    5: {
      when: { task: 11 },
      play: [
        aside(lock('Robin', still), act('Robin', 'halloweenUnique'), unlock('Robin')),
        lock('Doravi', still),
        act('Doravi', 'halloweenUnique'),
        'dialog_halloween_complete',
      ],
      after: unlock('Doravi'),
    },
  },
};
