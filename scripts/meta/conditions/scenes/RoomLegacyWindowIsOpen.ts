import { globals } from '@quorvane/stage';
import { GameFlags } from '#scripts/common/GameFlags';
import { MetaCondition } from '../MetaCondition';

/** Some window is open. */
export class RoomLegacyWindowIsOpen extends MetaCondition {
  override check(): boolean {
    return Boolean(globals[GameFlags.WINDOW_IS_OPEN]);
  }
}
