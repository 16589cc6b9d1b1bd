import { record } from '@quorvane/stage';

/** The picture behind the board while this room is being decorated. */
@record
export class RoomSprite {
  constructor(
    public roomConfigId = 1,
    /** Address of the picture rather than the picture itself, because only one room's is needed. */
    public sprite: string | null = null,
  ) {}
}
