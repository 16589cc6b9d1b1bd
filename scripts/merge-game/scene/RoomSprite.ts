import { record } from '@quorvane/stage';

/** The picture behind the board while a certain room is decorated. */
@record
export class RoomSprite {
  constructor(
    public roomConfigId = 1,
    /** Its address: of all the rooms only one is wanted. */
    public sprite: string | null = null,
  ) {}
}
