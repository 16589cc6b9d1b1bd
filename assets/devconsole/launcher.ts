import { definePrefab, instantiate, make, type Node, node } from '@quorvane/stage';
import { ROUND_BUTTON_SIZE, roundTool } from '#assets/kit/hud/roundButton';
import { at } from '#assets/kit/place';
import type { ConsoleLauncher } from '#scripts/common/DevConsoleState';
import { GameDevConsoleLauncherComponent } from '#scripts/devconsole/GameDevConsoleLauncherComponent';
import panel, { row } from './panel';

const button = definePrefab(() => roundTool('devToolsButton', 'purple', 'hammer'));

function launcher(
  place: Parameters<typeof at>[0],
  fields: { _fetchesConsole?: boolean } = {},
): GameDevConsoleLauncherComponent {
  // Instantiated only to load their pictures with the scene. What is shown later are other copies.
  for (const prefab of [panel, row, button]) instantiate(prefab);
  const holder = node({
    name: 'devTools',
    width: ROUND_BUTTON_SIZE,
    height: ROUND_BUTTON_SIZE,
    active: false,
    components: [at(place)],
  });
  const component = make(GameDevConsoleLauncherComponent, {
    _contentPrefab: panel,
    _buttonPrefab: button,
    _buttonHolder: holder,
    ...fields,
  });
  // Not on `holder`, which is hidden at first: a hidden node's components don't load.
  node({
    name: 'devConsole',
    components: [component, at({ left: 0, right: 0, top: 0, bottom: 0 })],
    children: [holder],
  });
  return component;
}

/** The room's settings button gives this launcher its console. */
export const roomLauncher = (): ConsoleLauncher => launcher({ left: 320, top: 14 });

/** The board has no settings button, so this launcher fetches the console itself. */
export const boardLauncher = (): Node => launcher({ right: 20, bottom: 20 }, { _fetchesConsole: true }).node;

/** Below the pass. Only here can the console throw the dice. */
export const diceBoardLauncher = (): Node => launcher({ left: 24, top: 340 }, { _fetchesConsole: true }).node;
