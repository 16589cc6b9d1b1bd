import { Component, component, globalEvents } from '@quorvane/stage';
import type { ConsoleLauncher } from '#scripts/common/DevConsoleState';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { takesTaps } from '../interface/tapGate';

/** These may be set while the settings are open. */
const NEVERTHELESS = [
  GameFlags.UPDATING_ROOM_STATE,
  GameFlags.AWAIT_RECEIVED_TASKS_AWARD,
  GameFlags.CONTROL_PANEL_SHOWING,
];

/** The button that opens the settings. */
@component('settingsPanel', { menu: 'Ruzid/Common/Interface/SettingsPanel' })
export class settingsPanel extends Component {
  devTools: ConsoleLauncher | null = null;

  override onLoad(): void {
    this.devTools?.setDevConsole(service('DevConsole'));
  }

  onMenuPressed(): void {
    if (!takesTaps()) return;
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'buttonClick');
    const options = { ignoreBlockingGameFlags: NEVERTHELESS };
    void runAction(ACTIONS.SHOW_SETTINGS_WINDOW, options);
  }
}
