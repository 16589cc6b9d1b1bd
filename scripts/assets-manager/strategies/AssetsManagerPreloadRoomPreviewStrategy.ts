import type { AssetsManagerResource } from '../AssetsManagerResource';
import type { PreloadRequest } from './AssetsManagerPreloadCharactersStrategy';
import {
  AssetsManagerRoomPreviewStrategy,
  type RoomPreviewOptions,
} from './AssetsManagerRoomPreviewStrategy';

interface PreloadRoomPreviewOptions extends RoomPreviewOptions {
  /** True when the player may soon open the journal, which shows the rooms. */
  condition: { check(): boolean };
}

/** The pictures of all rooms, once the condition is met or if the request asks for them anyway. */
export class AssetsManagerPreloadRoomPreviewStrategy extends AssetsManagerRoomPreviewStrategy {
  static override readonly KEY = 'preload-room-preview';
  private readonly condition: { check(): boolean };

  constructor(options: PreloadRoomPreviewOptions) {
    super(options);
    this.condition = options.condition;
  }

  override getResources({ preload }: PreloadRequest): AssetsManagerResource[] {
    if (!preload && !this.condition.check()) return [];
    return Object.keys(this._previewOptions.config).flatMap((roomId) => super.getResources({ roomId }));
  }
}
