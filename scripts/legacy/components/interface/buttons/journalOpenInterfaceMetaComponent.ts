import { Component, component, globalEvents, globals, type Node } from '@quorvane/stage';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { userStorage } from '../../saved-data/userStorage';
import { takesTaps } from '../isGameBusy';
import { playSound } from '../playSound';

/** Opens the journal of all rooms. Appears after the story's first steps, or when the room is complete. */
@component('journalOpenInterfaceMetaComponent', { menu: 'Ruzid/Main/Windows/JournalWindow/JournalOpen' })
export class journalOpenInterfaceMetaComponent extends Component {
  button: Node | null = null;

  override onLoad(): void {
    globalEvents.on(RoomSceneEvents.TUTORIAL_UPDATED, this.updateState, this);
  }

  override start(): void {
    this.updateState();
  }

  updateState(): void {
    if (!this.button) return;
    // The first steps have negative numbers.
    const isStoryOpen = (userStorage.getTutorial() ?? -1) >= 0;
    this.button.active = isStoryOpen || Boolean(globals.currentRoom?.tasksComplete);
  }

  canClick(): boolean {
    return takesTaps();
  }

  /** The button calls it by name. */
  async onClick(): Promise<void> {
    if (!this.canClick()) return;
    playSound('buttonClick');
    await runAction(ACTIONS.SHOW_JOURNAL_WINDOW);
  }
}
