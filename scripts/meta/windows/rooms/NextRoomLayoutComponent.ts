import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, fadeTo, reportError, run } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { roomPreviews } from '#scripts/configs/meta/roomPreviews';
import type { RoomPreviewComponent } from '../../components/interface/RoomPreviewComponent';

const FADE = 0.3;

/** Behind a window, the room that comes next. Where there is none, the scene stays in sight. */
@component('NextRoomLayoutComponent')
export class NextRoomLayoutComponent extends WindowLayoutComponent {
  _roomPreview: RoomPreviewComponent | null = null;

  override onLoad(): void {
    this.node.opacity = 0;
    this.#show().catch(reportError);
  }

  async #show(): Promise<void> {
    const next = service('metaHelper').getLastOpenRoom()?.nextRoomId ?? -1;
    if (!roomPreviews[next]) return;
    await this._roomPreview?.setPreview(next);
    if (this.isValid && this._roomPreview?._sprite?.spriteFrame) await run(this.node, fadeTo(FADE, 255));
  }
}
