import { Button, Component, component, globalEvents, type Node, reportError } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { service } from '#scripts/common/services';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { rooms } from '#scripts/configs/meta/rooms';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { RoomState } from '../../saved-data/SavedData';
import { userStorage } from '../../saved-data/userStorage';
import { metaHelper } from '../../services/metaHelper';
import { isSet, takesTaps } from '../isGameBusy';

const PLAIN = 'default';

/** Leads to the merge board. Some events decorate the button while they run. */
@component('playMergeInterfaceMetaComponent', { menu: 'Ruzid/Main/Rooms/PlayMergeComponent' })
export class playMergeInterfaceMetaComponent extends Component {
  /** Its child "default" is the plain look. Children with the name of an event are decorations. */
  button: Node | null = null;
  initScale = 1;
  room: RoomState | null = null;

  override onLoad(): void {
    this.initScale = this.button?.scale ?? 1;
    globalEvents.on(RoomSceneEvents.WIGGLE_PLAY_BUTTON, this.wiggleIcon, this);
    globalEvents.on(GameEvents.START_GAME_EVENT, this.checkEventDecorations, this);
    globalEvents.on(GameEvents.END_GAME_EVENT, this.checkEventDecorations, this);
    this.checkEventDecorations();
  }

  checkEventDecorations(): void {
    const running = service('EventGameManager')
      .getActiveEvents()
      .map(({ eventName }) => eventName);
    this.room = userStorage.getCurrentRoom();
    const isDecorating = (name: string): boolean =>
      running.includes(name) &&
      (name !== EventNames.NEW_YEAR || this.room?.configId === rooms.christmasCourtyard);
    const decorations = (this.button?.children ?? []).filter(({ name }) => Object.hasOwn(EventIds, name));
    for (const decoration of decorations) decoration.active = isDecorating(decoration.name);
    const plain = this.button?.child(PLAIN);
    // Never switched off here: decorations may lie on it.
    if (plain && !decorations.some(({ active }) => active)) plain.active = true;
  }

  /** The button calls it by name. */
  async onPlay(): Promise<void> {
    if (!takesTaps() || isSet(GameFlags.SCENE_IS_LOADING)) return;
    const button = this.button?.getComponent(Button);
    if (button) button.interactable = false;
    blockInput(true);
    try {
      const { SCENE_MANAGER_CHANGE_SCENE } = SceneManagerActionsConstants;
      await service('ActionManager').run(SCENE_MANAGER_CHANGE_SCENE, { sceneName: SceneName.Merge });
    } catch (error) {
      reportError(error);
      // The player is still here and may try again.
      if (!this.isValid) return;
      if (button) button.interactable = true;
      blockInput(false);
    }
  }

  wiggleIcon(): void {
    metaHelper.wiggleIcon(this.button, { initScale: this.initScale, scaleTo: 1.1 });
  }
}
