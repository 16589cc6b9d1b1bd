import { service } from '#scripts/meta/components/helpers/services';
import type { itemsManagerMetaComponent } from './items/itemsManagerMetaComponent';

/** The scripts that tell the story of the rooms. */
interface StoryScripts {
  checkTutorial(): unknown;
  /** False holds its checks back until they are let go again. */
  checkerEnabled(isEnabled: boolean): void;
  setItemsManager(manager: itemsManagerMetaComponent): void;
}

/** None in a room that is shown without its story. */
export const story = (): StoryScripts | null | undefined => service('tutorialMetaHelper');
