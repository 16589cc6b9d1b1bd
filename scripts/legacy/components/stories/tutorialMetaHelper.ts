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
import { leaveFire, sitAroundFire } from './scenes/surferIsland';
import { currentStory } from './stories';

/** Lets other parts of the game control the story of the rooms. */
class TutorialMetaHelper {
  /** Manages the current room's furniture. Not needed yet: other code finds the manager by itself. */
  itemsManager: itemsManagerMetaComponent | null = null;
  /** Meant for an event's introduction, whose end sets it to false. No code needs it yet. */
  launchingEvent = false;
  /** Both halves of the evening by the fire, for scenes other than the tasks'. Not used yet. */
  readonly sitCharactersAroundBonfire = sitAroundFire;
  readonly endBonfireScene = leaveFire;
  private readonly teller = new StoryTeller(currentStory, () => this.goToNextRoom());

  /** Called when the room loads. Begins to fetch the faces for the dialogs that may come next. */
  setItemsManager(manager: itemsManagerMetaComponent): void {
    this.itemsManager = manager;
    const lines = this.teller.dialogsAhead().flatMap(gameHelper.getDialog);
    // A dialog that follows at once needs its first faces unpacked. If that fails, the dialog tries again.
    if (lines[0] && this.teller.waitsForNothing) facesComplete(lines[0]).catch(() => {});
    void fetchFaces(lines);
  }

  /** Whether `checkTutorial` would play something now. */
  get isStoryDue(): boolean {
    return this.teller.isDue;
  }

  /** Plays what is due, unless the story is already playing. */
  checkTutorial(): void {
    this.teller.check();
  }

  /** With false, no further step begins until this is called with true or another scene opens. */
  checkerEnabled(isEnabled: boolean): void {
    this.teller.enable(isEnabled);
  }

  showInterface(isShown: boolean, options?: ShowRequest): void {
    showInterface(isShown, options);
  }

  /**
   * Sets the step that the current room's story has reached, in the room's own record. The step that the
   * early rooms share stays as it is. Not called yet.
   */
  setRoomTutorialStep(step: number): void {
    setCounter({}, step);
  }

  /** Opens the next room if it is ready; otherwise the player stays in this one. */
  goToNextRoom(): void {
    const { nextRoomId = -1 } = metaHelper.getCurrentRoomConfig() ?? {};
    const room = config.meta.roomsConfig[nextRoomId];
    const next = room && metaHelper.getRoomInfo(room);
    if (!next?.isAvailable || (next.isLocked && !next.isReadyToOpen)) return;
    // Despite its name, `eventRoomId` can be any room.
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
