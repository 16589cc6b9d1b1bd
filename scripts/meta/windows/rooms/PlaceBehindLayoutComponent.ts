import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, fadeTo, globals, reportError, run } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { roomPreviews } from '#scripts/configs/meta/roomPreviews';
import { rooms } from '#scripts/configs/meta/rooms';
import type { Season } from '#scripts/configs/windows/emblems';
import { eventScenes } from '#scripts/configs/windows/eventScenes';
import { bundleRoomId } from '#scripts/legacy/components/services/assetNames';
import type { RoomPreviewComponent } from '../../components/interface/RoomPreviewComponent';

const FADE = 0.3;

interface PlaceOptions extends LayoutOptions {
  /** The event whose place is shown. If omitted, the next room of the story is shown. */
  season?: Season;
}

/**
 * Shows the place to which a window leads, behind the window. If there is no picture of it, the scene stays
 * visible.
 */
@component('PlaceBehindLayoutComponent')
export class PlaceBehindLayoutComponent extends WindowLayoutComponent {
  _roomPreview: RoomPreviewComponent | null = null;

  override initialize(options: PlaceOptions = {}): void {
    super.initialize(options);
    this.node.opacity = 0;
    this.#show(options).catch(reportError);
  }

  async #show({ season }: PlaceOptions): Promise<void> {
    const scene = season && eventScenes[season];
    const room = scene ? rooms[scene.room] : nextRoom();
    // If the player is already there, his own furniture is better than any picture of the room.
    const { currentRoom } = globals;
    if (!roomPreviews[room] || (currentRoom && bundleRoomId(currentRoom.configId) === room)) return;
    const preview = this._roomPreview;
    await preview?.setPreview(room);
    if (!preview?.isValid || !preview._sprite?.spriteFrame) return;
    // Inactive until it has a picture, from which it takes its size.
    preview.node.active = true;
    this.node.scaleX = scene?.isMirrored ? -1 : 1;
    await run(this.node, fadeTo(FADE, 255));
  }
}

const nextRoom = (): number => service('metaHelper').getLastOpenRoom()?.nextRoomId ?? -1;
