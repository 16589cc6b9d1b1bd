import { DI } from '@quorvane/corebits';
import { BackdropManager } from '@quorvane/playrig';
import { Prefab } from '@quorvane/stage';
import { PersistNodePresenter } from '#scripts/common/persist-node/PersistNodePresenter';
import { SceneFaderContext } from '#scripts/scene-manager/SceneFaderContext';
import { resourcesEnum } from '../general/resourcesEnum';

const { energy, crystal } = resourcesEnum;

/** What scenes and windows share. */
export const ScenesDIConfig = {
  BackdropManager: DI.singleton(BackdropManager),
  PersistNodePresenter: DI.singleton(PersistNodePresenter, {
    config: DI.raw([{ type: Prefab, isDir: false, bundle: 'fader', path: 'prefabs/interface/fader' }]),
  }),
  SceneFaderContext: DI.singleton(SceneFaderContext),
  /** Whether the dice board shows hints over the piece, and whether merge boards show what a tap collects. */
  StylePreferences: DI.instance(Object, { hintEnabled: true, collectResourceLabelEnabled: true }),
  /** Players are only asked to rate the game where a platform replaces this. */
  RateGameConfig: DI.value({ isActive: false }),
  /** Holds the panel of the developers' console while that is open. */
  DevConsoleState: DI.value({ component: null }),
  /** What windows promise for signing in. Nothing turns it on yet; `signInReward` pays something else. */
  DefaultSignInRewardConfig: DI.instance(Object, {
    enabled: false,
    authRequired: DI.cfg('SignInRewardConfigAuthRequired'),
    rewards: [
      { type: energy, amount: 300 },
      { type: crystal, amount: 30 },
    ],
  }),
  /**
   * Sign-in providers. `AvailableAuthRewardIndicator` is hidden from players who have signed in with all of
   * them; if the list is empty, from everybody.
   */
  SignInRewardConfigAuthRequired: DI.value([]),
  /** The one that the game reads. A platform can change single fields of the default here. */
  SignInRewardConfig: DI.from('DefaultSignInRewardConfig'),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    RateGameConfig: object;
    SignInRewardConfig: object;
    SignInRewardConfigAuthRequired: readonly unknown[];
  }
}
