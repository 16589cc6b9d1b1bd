import { runAction } from '#scripts/common/runAction';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { facesComplete, fetchFaces } from '../dialogs/Portraits';
import type { ShowRequest } from '../interface/HudRequest';
import type { itemsManagerMetaComponent } from '../meta/items/itemsManagerMetaComponent';
import { gameHelper } from '../services/gameHelper';
import { metaHelper } from '../services/metaHelper';
import { setCounter } from './counter';
import { showInterface } from './hud';
import { type Launchers, launchers, lessons } from './launchers';
import { StoryTeller } from './StoryTeller';
import { currentStory } from './stories';

/** The story of the rooms, as the other parts of the game know it. */
class TutorialMetaHelper {
  itemsManager: itemsManagerMetaComponent | null = null;
  /** Set by the code that lets an event introduce itself; it ends with the introduction. */
  launchingEvent = false;
  private readonly teller = new StoryTeller(currentStory, () => this.goToNextRoom());

  /** Called when the room loads. Fetches the first speakers' faces while the curtain is still opening. */
  setItemsManager(manager: itemsManagerMetaComponent): void {
    this.itemsManager = manager;
    const lines = this.teller.dialogsAhead().flatMap(gameHelper.getDialog);
    // The greetings leave time to unpack the faces. Those that fail are requested again by the dialog.
    if (lines[0] && this.teller.waitsForNothing) facesComplete(lines[0]).catch(() => {});
    void fetchFaces(lines);
  }

  /** Plays what is due. Nothing happens while it is playing already. */
  checkTutorial(): void {
    this.teller.check();
  }

  checkerEnabled(isEnabled: boolean): void {
    this.teller.enable(isEnabled);
  }

  showInterface(isShown: boolean, options?: ShowRequest): void {
    showInterface(isShown, options);
  }

  setRoomTutorialStep(step: number): void {
    setCounter({}, step);
  }

  /** The player stays in this room until the next one is ready. */
  goToNextRoom(): void {
    const { nextRoomId = -1 } = metaHelper.getCurrentRoomConfig() ?? {};
    const room = config.meta.roomsConfig[nextRoomId];
    const next = room && metaHelper.getRoomInfo(room);
    if (!next?.isAvailable || (next.isLocked && !next.isReadyToOpen)) return;
    const options = { eventRoomId: next.roomId, writeToStorage: true };
    void runAction(ACTIONS.OPEN_ROOM, options);
  }
}

export const tutorialMetaHelper: TutorialMetaHelper & Launchers = Object.assign(
  new TutorialMetaHelper(),
  launchers,
  lessons,
);

declare module '#scripts/common/services' {
  interface Services {
    tutorialMetaHelper: TutorialMetaHelper & Launchers;
  }
}
