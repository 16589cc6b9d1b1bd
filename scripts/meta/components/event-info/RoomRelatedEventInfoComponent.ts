import { component } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import type { RoomState } from '#scripts/legacy/components/saved-data/SavedData';
import { type EventInfo, EventInfoComponent } from './EventInfoComponent';

/** For events with a room: shows no higher level than the one that unlocks the room's next task. */
@component('RoomRelatedEventInfoComponent', {
  menu: 'Ruzid/Common/Components/EventInfo/RoomRelatedEventInfoComponent',
})
export class RoomRelatedEventInfoComponent extends EventInfoComponent {
  #room: RoomState | null = null;

  override onLoad(): void {
    super.onLoad();
    const room = this._eventGame?.config?.relatedRoomConfigId;
    this.#room = (room !== undefined && service('userStorage').getRoomByConfigId(room)) || null;
  }

  override getEventInfo(): EventInfo {
    const info = super.getEventInfo();
    const completed = Object.values(this.#room?.tasks ?? {}).filter((task) => task.completed);
    const roomLevel = completed.length + 1;
    if (info.eventLevel <= roomLevel) return info;
    const levels = service('EventLevels');
    const ofEvent = levels[this._eventGame?.eventName ?? ''] ?? {};
    const neededPoints = ofEvent[roomLevel]?.pointsNeededForNextLevel;
    const limited = { ...info, eventLevel: roomLevel, isAccented: true };
    if (!neededPoints) return limited;
    let { currentPoints } = info;
    for (let level = roomLevel; level < info.eventLevel; level++) {
      currentPoints += ofEvent[level]?.pointsNeededForNextLevel ?? 0;
    }
    return { ...limited, neededPoints, currentPoints };
  }
}
