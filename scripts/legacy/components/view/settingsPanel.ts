import { Component, component, globalEvents } from '@quorvane/stage';
import type { ConsoleLauncher } from '#scripts/common/DevConsoleState';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { opensDuring } from '#scripts/common/opensDuring';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { takesTaps } from '../interface/isGameBusy';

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
    // Of the busy states in `checks`, `takesTaps` only lets `CONTROL_PANEL_SHOWING` through.
    void runAction(ACTIONS.SHOW_SETTINGS_WINDOW, opensDuring.checks);
  }
}
