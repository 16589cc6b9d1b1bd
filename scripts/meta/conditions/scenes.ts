// Where the player is, and what lies on the screen.

import { director, globals } from '@quorvane/stage';
import { GameFlags } from '#scripts/common/GameFlags';
import type { UserSessionStorage } from '#scripts/common/UserSessionStorage';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import type { SceneFaderContext } from '#scripts/scene-manager/SceneFaderContext';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import { type Bounds, boundsOf, isWithin } from './bounds';
import { DebugMetaData } from './DebugMetaData';
import { ConditionWithOptions, MetaCondition } from './MetaCondition';

/** The engine's name for a scene that was given none. */
const UNNAMED = 'New Node';

export class SceneNameCondition extends ConditionWithOptions<{ sceneName: string }> {
  override check(): boolean {
    const { sceneName } = this.options;
    const current = director.scene?.name;
    if (current === UNNAMED) {
      // "The engine has returned a wrong scene name: reopen the scene in the editor, or close the prefab"
      console.error('Движок вернул неверное имя сцены: переоткройте её в редакторе или закройте префаб');
    }
    const result = current === sceneName;
    if (this.debug) {
      this._emitDebugMetaData(
        new DebugMetaData({
          name: 'SceneNameCondition',
          description: 'Check that current scene is required',
          paramsRequired: sceneName,
          paramsReceived: current,
          result,
        }),
      );
    }
    return result;
  }
}

/** Like `SceneNameCondition`, for code that has a `metaHelper`. */
export class LocationCondition extends MetaCondition {
  constructor(
    private readonly metaHelper: Pick<MetaHelper, 'getLocation'>,
    private readonly location: string,
  ) {
    super();
  }

  override check(): boolean {
    return this.metaHelper.getLocation() === this.location;
  }
}

interface IsSceneChangingOptions {
  sceneFaderContext: Pick<SceneFaderContext, 'sceneIsChanging'>;
}

/** Always false so far, as nothing tells `SceneFaderContext` of scene changes. Not used yet. */
export class IsSceneChangingCondition extends ConditionWithOptions<IsSceneChangingOptions> {
  override check(): boolean {
    return this.options.sceneFaderContext.sceneIsChanging();
  }
}

interface SessionSceneOpenedOptions extends Bounds<'counter'> {
  sessionStorage: Pick<UserSessionStorage, 'getParam'>;
  sceneName: string;
}

/**
 * How often the player has come into a scene since the game was started. Zero visits fit no bounds.
 * Not used yet.
 */
export class SessionSceneOpenedCondition extends ConditionWithOptions<SessionSceneOpenedOptions> {
  override check(): boolean {
    const { sessionStorage, sceneName } = this.options;
    const counters = sessionStorage.getParam<Record<string, number>>('trackSessionScenesCounters');
    const count = counters?.[sceneName];
    return typeof count === 'number' && isWithin(count, boundsOf('counter', this.options));
  }
}

/** A window is open or waiting, anywhere in the chain or at a certain place: 0 is in front. */
export class WindowInChainCondition extends MetaCondition {
  constructor(
    private readonly windowsHelper: Pick<WindowsHelper, 'isWindowInChain' | 'isWindowInChainAt'>,
    private readonly windowKey: string,
    private readonly index?: number | null,
  ) {
    super();
  }

  override check(): boolean {
    const { windowsHelper, windowKey, index } = this;
    return index == null
      ? windowsHelper.isWindowInChain(windowKey)
      : windowsHelper.isWindowInChainAt(windowKey, index);
  }
}

/** Some window is open. */
export class RoomLegacyWindowIsOpen extends MetaCondition {
  override check(): boolean {
    return Boolean(globals[GameFlags.WINDOW_IS_OPEN]);
  }
}
