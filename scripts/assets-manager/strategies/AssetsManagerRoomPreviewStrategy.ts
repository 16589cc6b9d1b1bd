import { SpriteFrame } from '@quorvane/stage';
import type { AssetsManagerResource } from '../AssetsManagerResource';
import { AssetsManagerStrategy } from '../AssetsManagerStrategy';

export interface RoomPreviewOptions {
  bundle: string;
  dir: string;
  /** File names by room id. */
  config: Readonly<Record<number, string>>;
}

interface RoomPreviewRequest {
  roomId: number | string;
  description?: string;
}

/** The small picture of a room. */
export class AssetsManagerRoomPreviewStrategy extends AssetsManagerStrategy<RoomPreviewRequest> {
  static readonly KEY: string = 'room-preview';

  constructor(protected readonly _previewOptions: RoomPreviewOptions) {
    super();
  }

  override getResources({ roomId, description }: RoomPreviewRequest): AssetsManagerResource[] {
    const { bundle, dir, config } = this._previewOptions;
    const name = config[Number(roomId)];
    return name ? [{ bundle, path: `${dir}/${name}`, type: SpriteFrame, description }] : [];
  }
}
