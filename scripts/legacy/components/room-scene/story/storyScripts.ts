import { blockInput } from '#scripts/common/ask';
import { service } from '#scripts/common/services';
import { once } from '#scripts/common/waits';
import type { Launchers } from '../../stories/launchers';

type Done = () => void;
type Launcher = (...args: unknown[]) => unknown;

/** Resolves when the scene is over, or at once when there is no script for it. */
export function launch(
  launcher: keyof Launchers,
  question: (done: Done) => unknown[] = (done) => [done],
): Promise<void> {
  const scripts = service('tutorialMetaHelper');
  const play = (scripts as unknown as Readonly<Record<string, Launcher | undefined>>)[launcher];
  if (!play) {
    console.error(`Unknown story scene "${launcher}"`);
    service('tutorialMetaHelper').showInterface(true, { showPreviousItems: true });
    blockInput(false);
    return Promise.resolve();
  }
  return new Promise((resolve) => {
    play.apply(scripts, question(once(() => resolve())));
  });
}

export const hideInterface = (): unknown => service('tutorialMetaHelper').showInterface(false);
