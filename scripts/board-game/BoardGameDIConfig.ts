import { DI, NodeGetter } from '@quorvane/corebits';
import { PresenterManager } from '@quorvane/playrig';
import { EventGameContext } from '#scripts/art-gallery/EventGameContext';
import { BundleResolverPrefabFactory } from '#scripts/prefab-factory/BundleResolverPrefabFactory';
import { PrefabPresenter } from '#scripts/presenter/PrefabPresenter';
import { BoardGameResourcesPathResolver } from './BoardGameResourcesPathResolver';

const present = (path: string, prefab: string) =>
  DI.instance(PrefabPresenter, {
    factory: DI.cfg('BoardGamePrefabFactory'),
    parentNodeGetter: DI.instance(NodeGetter, path),
    items: [{ prefab }],
  });

/** The event being played, and what fills its scene. Prefabs of the season replace common ones by name. */
export const BoardGameDIConfig = {
  BoardEventGameContext: DI.singleton(EventGameContext),
  BoardGamePrefabFactory: DI.instance(BundleResolverPrefabFactory, {
    bundles: [{ bundle: 'resources', path: 'board-game/prefabs' }],
    resolvers: [
      DI.instance(BoardGameResourcesPathResolver, {
        bundle: { bundle: 'resources', path: 'board-game' },
        eventGameContext: DI.cfg('BoardEventGameContext'),
      }),
    ],
    defaultPrefab: 'entity',
  }),
  BoardGameScenePresenterManager: DI.instance(PresenterManager, {
    presenters: {
      offer: present('Canvas/InterfaceComponent/offers', 'offer-icon'),
      'battle-pass-icon': present('Canvas/InterfaceComponent/battlePassIcon', 'battle-pass-icon'),
      board: present('Canvas/board', 'board'),
    },
  }),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    BoardGamePrefabFactory: BundleResolverPrefabFactory;
  }
}
