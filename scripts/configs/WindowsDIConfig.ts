import { DI } from '@quorvane/corebits';
import { WindowFactory, WindowManager } from '@quorvane/playrig';
import { WindowsActionsTracker } from '#scripts/window-manager/WindowsActionsTracker';
import { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import { WINDOWS } from './constants/WindowConstants';
import { defaultWindows, windowsByEvent, windowsByRoom } from './windows/preloadedWindows';
import { WindowConfig } from './windows/WindowConfig';

/** How windows are made and shown, and which of them are loaded before the player asks for them. */
export const WindowsDIConfig = {
  WindowManager: DI.singleton(WindowManager, { windowFactory: DI.cfg('WindowFactory') }),
  WindowFactory: DI.instance(WindowFactory, DI.raw(WindowConfig)),
  WindowsHelper: DI.singleton(WindowsHelper, {
    windowManager: DI.cfg('WindowManager'),
    assetsManager: DI.cfg('AssetsManager'),
    transparentBackdropWindows: [WINDOWS.PHOTO_CAPTURE, WINDOWS.MAKEOVER_WIN],
  }),
  WindowsActionsTracker: DI.singleton(WindowsActionsTracker, {
    windowManager: DI.cfg('WindowManager'),
    actionManager: DI.cfg('ActionManager'),
  }),
  PreloadDefaultWindowsConfig: DI.value(defaultWindows),
  PreloadRoomsWindowsConfig: DI.value(windowsByRoom),
  PreloadEventsWindowsConfig: DI.value(windowsByEvent),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    PreloadDefaultWindowsConfig: readonly unknown[];
    PreloadEventsWindowsConfig: object;
    PreloadRoomsWindowsConfig: object;
    WindowFactory: WindowFactory;
    WindowsActionsTracker: WindowsActionsTracker;
  }
}
