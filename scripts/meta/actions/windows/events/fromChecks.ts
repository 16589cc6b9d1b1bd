import { GameFlags } from '#scripts/common/GameFlags';

/** These windows are asked for by the checks of a scene, which are under way then. */
export const fromChecks = {
  ignoreBlockingGameFlags: [
    GameFlags.UPDATING_ROOM_STATE,
    GameFlags.AWAIT_RECEIVED_TASKS_AWARD,
    GameFlags.CONTROL_PANEL_SHOWING,
  ],
};
