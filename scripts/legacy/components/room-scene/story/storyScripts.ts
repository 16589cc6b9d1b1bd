import { blockInput } from '#scripts/common/ask';
import { service } from '#scripts/common/services';
import { once } from '#scripts/common/waits';
import type { Launchers } from '../../stories/launchers';

type Done = () => void;
type Launcher = (...args: unknown[]) => unknown;

/**
 * Plays a script. Resolves when it is over, or at once when there is none of this name. `argumentsOf` gets
 * the callback for the end and returns the script's arguments.
 */
export function launch(
  launcher: keyof Launchers,
  argumentsOf: (done: Done) => unknown[] = (done) => [done],
): Promise<void> {
  const scripts = service('tutorialMetaHelper');
  const play = (scripts as unknown as Readonly<Record<string, Launcher | undefined>>)[launcher];
  if (!play) {
    console.error(`Unknown story scene "${launcher}"`);
    // The script would have done this at its end.
    service('tutorialMetaHelper').showInterface(true, { showPreviousItems: true });
    blockInput(false);
    return Promise.resolve();
  }
  return new Promise((resolve) => {
    play.apply(scripts, argumentsOf(once(() => resolve())));
  });
}

export const hideInterface = (): unknown => service('tutorialMetaHelper').showInterface(false);
