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
  /** Whoever lets an event introduce itself sets it; it ends with the introduction. */
  launchingEvent = false;
  private readonly teller = new StoryTeller(currentStory, () => this.goToNextRoom());

  /** The room stands. Whoever speaks in it first comes while the curtain still opens. */
  setItemsManager(manager: itemsManagerMetaComponent): void {
    this.itemsManager = manager;
    const lines = this.teller.dialogsAhead().flatMap(gameHelper.getDialog);
    // While people greet there is time to unpack them. What fails is asked for again by the talk.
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

  /** The player stays where he is as long as the next room isn't ready for him. */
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
