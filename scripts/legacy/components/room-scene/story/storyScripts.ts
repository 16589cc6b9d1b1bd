import { service } from '#scripts/meta/components/helpers/services';
import { blockInput } from '../../meta/ask';
import { once } from '../waiting';

type Done = () => void;

/** The scripts that tell the story of the rooms, by the names of their scenes. */
interface StoryScripts {
  showInterface(show: boolean, options?: { showPreviousItems?: boolean; onEnd?: Done }): unknown;
  /** False holds the checks of the story back until they are let go again. */
  checkerEnabled(isEnabled: boolean): unknown;
  checkTutorial(): unknown;
}

type Launcher = (...args: unknown[]) => unknown;

export const storyScripts = (): StoryScripts => service('tutorialMetaHelper');

/** Ends with the scene. One that there is no script for is over at once. */
export function launch(
  launcher: string,
  question: (done: Done) => unknown[] = (done) => [done],
): Promise<void> {
  const scripts = service<Record<string, Launcher | undefined>>('tutorialMetaHelper');
  const play = scripts[launcher];
  if (!play) {
    console.error(`The story has no scene "${launcher}"`);
    storyScripts().showInterface(true, { showPreviousItems: true });
    blockInput(false);
    return Promise.resolve();
  }
  return new Promise((resolve) => {
    play.apply(scripts, question(once(() => resolve())));
  });
}

export const hideInterface = (): unknown => storyScripts().showInterface(false);
