import { instantiate, type Prefab } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { TimerViewComponent } from '@quorvane/tesselix/view';
import { expect, test } from 'vitest';
import { resourcesPrefabs } from '#scripts/merge-game/configs/resourcesPrefabs';

const files = import.meta.glob<{ default: Prefab }>('../resources/merge/prefabs/**/*.ts', { eager: true });
/** Keyed by file name, as the board finds them; of two with the same name the later one counts. */
const prefabs = Object.fromEntries(
  Object.entries(files).map(([path, file]) => [path.split('/').at(-1)!.replace('.ts', ''), file.default]),
);

/** The component that the board's code looks for on each prefab, if it isn't `SpineEntityViewComponent`. */
const views: Record<string, string> = {
  entity: 'ActionAnimationController',
  web: 'WebViewComponent',
  timer: 'RadialTimerViewComponent',
  timerBar: 'TimerBarViewComponent',
  bubble: 'BubbleTimerViewComponent',
  bubbleAd: 'BubbleTimerViewComponent',
  broken: 'BrokenViewComponent',
  chargeable: 'SimpleEntityViewComponent',
  eventInfoDecorator: 'SimpleEntityViewComponent',
  maxLevel: 'SimpleEntityViewComponent',
  resourceAnim: 'ResourceAnimViewComponent',
  lockByEntity: 'UnlockByEntityViewComponent',
  lockByFuel: 'UnlockByFuelBarViewComponent',
  lockingEntity: 'LockingEntityViewComponent',
  accumulator: 'AccumulatorViewComponent',
  mergeHintGlowAnim: 'GlowMergeHintAnimComponent',
  cell: 'CellViewComponent',
};

test('each prefab of the board has the component that the board looks for, and at most one timer', () => {
  const stage = createStage();
  for (const name of Object.values(resourcesPrefabs)) {
    const made = instantiate(prefabs[name]);
    stage.canvas.addChild(made);
    // The board only shows and hides these two.
    const isPlain = name === 'task' || name === 'cellTask';
    if (!isPlain) expect(made.getComponent(views[name] ?? 'SpineEntityViewComponent'), name).not.toBeNull();
    // Two timers on one bar would pull it to and fro.
    expect(made.getComponents(TimerViewComponent).length, name).toBeLessThan(2);
  }
  stage.destroy();
});
