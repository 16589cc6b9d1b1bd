import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import type { RoomPreviewComponent } from '../../components/interface/RoomPreviewComponent';

interface RoomPreviewContent {
  roomId?: number;
}

/** The picture of a room, which either the layout's options or its content name. */
@component('RoomPreviewLayoutComponent')
export class RoomPreviewLayoutComponent extends WindowLayoutComponent {
  _roomPreview: RoomPreviewComponent | null = null;

  override initialize(options: LayoutOptions & RoomPreviewContent = {}): void {
    this.setContent(options);
  }

  override setContent({ roomId }: RoomPreviewContent): void {
    if (roomId !== undefined) void this._roomPreview?.setPreview(roomId);
  }
}
