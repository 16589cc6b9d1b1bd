import { tween } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import { find, take } from '../actors';
import { act, aside, calm, keep, lock, playOnce, startle, unlock } from '../cues';
import type { Cue, Story } from '../Story';

const WALK = { seconds: 2.2, x: 185, y: -150, scale: 1.25 };

/** Doravi comes down the stairs, looks around and is surprised. */
const walkIn: Cue = async () => {
  const doravi = find('Doravi');
  if (!doravi) return;
  lock('Doravi', { isLookingLocked: true, isMovingLocked: true })();
  await playOnce('Doravi', ['walkDownStart']);
  blockInput(true);
  try {
    keep('Doravi', 'walkDownIdle')();
    const { x, y } = doravi.node.position;
    const position = { x: x + WALK.x, y: y + WALK.y };
    await new Promise<void>((resolve) => {
      tween(doravi.node).to(WALK.seconds, { position, scale: WALK.scale }).call(resolve).start();
    });
    await playOnce('Doravi', ['walkDownEnd', 'lookAround']);
    startle('Doravi')();
  } finally {
    blockInput(false);
  }
};

/** Saves Doravi's place only at the end, so that a walk that was cut off begins at the same stair again. */
const stayHere: Cue = () => {
  const doravi = find('Doravi');
  if (doravi) take('Doravi', { position: doravi.node.position, scaleRatio: WALK.scale });
};

export const officeTrophy: Story = {
  steps: {
    1: { play: [walkIn, 'dialog_trophy_room_intro'], after: [stayHere, unlock('Doravi'), calm('Doravi')] },
    2: { when: { task: 1 }, play: [aside(act('Doravi', 'approve')), 'dialog_trophy_room_clean'] },
  },
};
