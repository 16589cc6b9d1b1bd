import { component, globalEvents, globals, type Node } from '@quorvane/stage';
import { FadeToAnimation } from '#scripts/animations/simpleMotions';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { config } from '#scripts/configs/config';
import { roomMetaComponent } from '../../meta/rooms/roomMetaComponent';
import { taskMetaHelper } from '../../services/taskMetaHelper';
import { IS_LOOPED, SoundEvents } from '../../sound/SoundEvents';
import { NightEvents } from './NightEvents';

/** Night falls when this group of tasks is done, and ends with `DAWN_TASK`. */
const DUSK_GROUP = 15;
const DAWN_TASK = 25;
const SOUNDS = ['surferIslandFire', 'surferIslandFireflies'] as const;

interface TimeCheck {
  animate?: boolean;
  /** It is day, whatever the tasks say. */
  forceDayTime?: boolean;
}

/** The room of the island, which has a night by the fire. */
@component('surferIslandRoomMetaComponent', { menu: 'Ruzid/Main/Rooms/SurferIslandRoomComponent' })
export class surferIslandRoomMetaComponent extends roomMetaComponent {
  /** Whether the sounds of the night are playing. They belong to the game, not to one instance. */
  private static isPlaying = false;
  /** Only visible at night, with the opacity that they have in the prefab, or fully if that is 0. */
  nightNodes: Node[] = [];
  readonly #nightOpacities = new Map<Node, number>();

  override onLoad(): void {
    super.onLoad();
    for (const node of this.nightNodes) {
      this.#nightOpacities.set(node, node.opacity || 255);
      node.opacity = 0;
    }
    globalEvents.on(NightEvents.CHECK_TIME, this.checkTime, this);
  }

  override start(): void {
    super.start();
    this.checkTime();
  }

  override onDestroy(): void {
    super.onDestroy();
    this.setSounds(false);
  }

  checkTime({ animate, forceDayTime }: TimeCheck = {}): void {
    const { currentRoom } = globals;
    const room = config.meta.roomsConfig[currentRoom?.configId ?? -1];
    if (!currentRoom || !room) return;
    const groups = taskMetaHelper.getTasksGroupsInfo(room, { dontSaveAchievedGroupId: true });
    const dawn = currentRoom.tasks?.[DAWN_TASK];
    const isDusk = groups[DUSK_GROUP]?.isCompleted === true;
    const isNight = isDusk && dawn !== undefined && !dawn.completed && !forceDayTime;
    currentRoom['isNightTime'] = isNight;
    globalEvents.emit(NightEvents.CHECK_LIGHTS);
    this.setSounds(isNight);
    for (const [targetNode, nightOpacity] of this.#nightOpacities) {
      const fadeTo = isNight ? nightOpacity : 0;
      if (animate) void new FadeToAnimation({ targetNode, duration: 1.5, fadeTo }).run();
      else targetNode.opacity = fadeTo;
    }
  }

  private setSounds(isOn: boolean): void {
    if (surferIslandRoomMetaComponent.isPlaying === isOn) return;
    surferIslandRoomMetaComponent.isPlaying = isOn;
    for (const sound of SOUNDS) {
      if (isOn) globalEvents.emit(InterfaceEvents.PLAY_SOUND, sound, IS_LOOPED);
      else globalEvents.emit(SoundEvents.STOP_SOUND, sound);
    }
  }
}
