import { type Node, record } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';

/** The icon of the button that leads back from one room. */
@record
export class ReturnFromEventInterfaceStyle {
  room: number = rooms.officeFrontYard;
  mainIcon: Node | null = null;

  constructor(fields: Partial<ReturnFromEventInterfaceStyle> = {}) {
    Object.assign(this, fields);
  }
}
