import type { EventKey } from '@quorvane/corebits';
import {
  BackdropManager,
  WindowComponent,
  WindowController,
  WindowFactory,
  type WindowLayoutComponent,
  WindowLayoutHolder,
  WindowManager,
} from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import type { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import { createTestScene } from '../../components/helpers/kit.fixture';
import { watchActions } from '../actions.fixture';

export const WINDOW = 'parcel';

interface Setting {
  /** The window's layouts by their place. */
  layouts?: Readonly<Record<string, () => WindowLayoutComponent>>;
  services?: Record<string, unknown>;
  /** Loads the window. If omitted, the window is there already. */
  load?: () => Promise<void>;
}

/** A scene with a window that can be opened, on the test's own clock. */
export function openWindows({ layouts = {}, services, load }: Setting = {}) {
  const kit = createTestScene(services);
  const prefab = definePrefab(() => {
    const places = Object.keys(layouts).map((name) => node({ name }));
    const _layoutHolders = places.map((place) => new WindowLayoutHolder(place.name, place));
    return node({ components: [make(WindowComponent, { _layoutHolders })], children: places });
  });
  const parts = Object.entries(layouts).map(([key, layout]) => [
    key,
    { prefab: definePrefab(() => node({ components: [layout()] })) },
  ]);
  const windowFactory = new WindowFactory({ [WINDOW]: { prefab, layouts: Object.fromEntries(parts) } });
  const windowManager = new WindowManager({ windowFactory });
  windowManager.setController(kit.add(make(WindowController)));
  const backdropManager = new BackdropManager();
  let isLoaded = load === undefined;
  const assetsManager = {
    hasAsset: () => isLoaded,
    async loadAsset() {
      await load?.();
      isLoaded = true;
    },
  } as unknown as AssetsManager;
  const windowsHelper = new WindowsHelper({ windowManager, assetsManager, transparentBackdropWindows: [] });
  const actions = watchActions();
  return {
    ...kit,
    ...actions,
    windowManager,
    backdropManager,
    windowsHelper,
    /** The options that every window's action needs. */
    options: {
      window: WINDOW,
      windowManager,
      backdropManager,
      windowsHelper,
      actionManager: actions.actionManager,
      debug: false,
    },
    get window(): WindowComponent {
      const window = windowManager.getCurrentWindow();
      if (!window) throw new Error('No window is open');
      return window;
    },
    get isOpen(): boolean {
      return windowManager.getWindowCount() > 0;
    },
    /** Emits an event of the window, as a tap would, and lets a second pass. */
    async emit(event: EventKey, ...data: unknown[]): Promise<void> {
      await Promise.all([this.window.events.emit(event, ...data), kit.stage.play(1)]);
    },
    /** Runs the action and lets a second pass, after which the window is open. */
    async show(action: { run(): Promise<unknown> }): Promise<void> {
      const running = action.run();
      await kit.stage.play(1);
      await running;
    },
  };
}
