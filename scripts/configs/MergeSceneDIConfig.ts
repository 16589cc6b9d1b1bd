import { ComponentGetter, DI, NodeGetter } from '@quorvane/corebits';
import { PresenterManager, SceneComponent } from '@quorvane/playrig';
import { BundlePrefabFactory } from '#scripts/prefab-factory/BundlePrefabFactory';
import { InterfacePresenter } from '#scripts/presenter/InterfacePresenter';
import { PrefabPresenter } from '#scripts/presenter/PrefabPresenter';

/** The counters above the merge board. `sceneHolder` is the name by which the scene finds one. */
const counters = [
  { prefab: 'experience-new-year' },
  { prefab: 'dices' },
  { prefab: 'spring-dices' },
  { prefab: 'summer-dices' },
  { prefab: 'autumn-dices' },
  { prefab: 'winter-dices' },
  { prefab: 'experience', sceneHolder: 'experience' },
  { prefab: 'energy', sceneHolder: 'energy' },
  { prefab: 'money', sceneHolder: 'money' },
  // "coin" is what the scene calls the cups. No lesson points at them yet.
  { prefab: 'cup', sceneHolder: 'coin' },
  { prefab: 'event-energy' },
  { prefab: 'snowflake' },
  { prefab: 'crystals', sceneHolder: 'crystals' },
];

const factory = DI.instance(BundlePrefabFactory, {
  bundles: [{ bundle: 'resources', path: 'prefabs/interface/resources' }],
});

const interfaceGetters = {
  interfaceComponentGetter: DI.instance(ComponentGetter, 'interfaceComponent', 'Canvas/InterfaceComponent'),
  sceneComponentGetter: DI.instance(ComponentGetter, DI.raw(SceneComponent), 'Canvas'),
};

/** What fills the merge scene when it opens. */
export const MergeSceneDIConfig = {
  MergeScenePresenterManager: DI.instance(PresenterManager, {
    presenters: {
      hud: DI.instance(PrefabPresenter, {
        factory,
        parentNodeGetter: DI.instance(NodeGetter, 'Canvas'),
        items: [{ prefab: 'merge-hud' }],
      }),
      interface: DI.instance(InterfacePresenter, {
        factory,
        parentNodeGetter: DI.instance(NodeGetter, 'Canvas/layout/topBlock/resources'),
        ...interfaceGetters,
        items: counters,
        // New players see only these counters.
        initialItems: ['experience', 'energy', 'money', 'cup', 'crystals'],
      }),
      cashDashEvent: DI.instance(InterfacePresenter, {
        factory,
        parentNodeGetter: DI.instance(
          NodeGetter,
          'Canvas/layout/middle/leftBlock/column/view/content/cashDashEventTask',
        ),
        ...interfaceGetters,
        items: [{ prefab: 'cash-dash-event-task' }, { prefab: 'cash-dash-event-task-championship' }],
      }),
    },
  }),
};
