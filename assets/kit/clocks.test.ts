import { instantiate } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import albumTimer from '#assets/event-collection-game/timer';
import leaderboard from '#assets/resources/prefabs/windows/layouts/championship/leaderboard';
import start from '#assets/resources/prefabs/windows/layouts/event/start-with-timer';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { createTestScene } from '#scripts/meta/components/helpers/kit.fixture';

let kit: ReturnType<typeof createTestScene>;
afterEach(() => kit.close());

test.each(Object.entries({ albumTimer, leaderboard, start }))(
  'the clock of %s is hidden when the event is over',
  (_name, prefab) => {
    kit = createTestScene({ timerHelper: { format: () => '--' } });
    const [timer] = instantiate(prefab).getComponentsInChildren(CountdownTimerComponent);
    timer!.setTargetDate(new Date(Date.now() + 60_000));
    expect(timer!.node.active).toBe(true);
    timer!.setTargetDate(new Date(Date.now() - 1000));
    expect(timer!.node.active).toBe(false);
  },
);
