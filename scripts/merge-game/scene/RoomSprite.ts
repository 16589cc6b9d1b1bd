import { record, type SpriteFrame } from '@quorvane/stage';

/** The picture behind the board while a certain room is decorated. */
@record
export class RoomSprite {
  constructor(
    public roomConfigId = 1,
    public sprite: SpriteFrame | null = null,
  ) {}
}
