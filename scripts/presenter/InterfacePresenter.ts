import type { Getter } from '@quorvane/corebits';
import { type Presenter, type SceneComponent, SceneHolder } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import type { interfaceComponent } from '#scripts/legacy/components/interface/interfaceComponent';
import type { PrefabPresenterOptions } from './PrefabPresenter';

export interface InterfacePresenterOptions extends Omit<PrefabPresenterOptions, 'items'> {
  interfaceComponentGetter?: Getter<interfaceComponent>;
  sceneComponentGetter?: Getter<SceneComponent>;
  /** `sceneHolder` is the name under which the scene finds the item. */
  items: readonly { prefab: string; sceneHolder?: string }[];
  /** Names of the items that are visible before anything shows the interface. */
  initialItems?: readonly string[];
}

/** Puts items into the interface of a scene. */
export class InterfacePresenter implements Presenter {
  constructor(private readonly options: InterfacePresenterOptions) {}

  async init(): Promise<void> {
    const { factory, items, initialItems, parentNodeGetter, interfaceComponentGetter, sceneComponentGetter } =
      this.options;
    const parent: Node = parentNodeGetter.get();
    const sceneInterface = interfaceComponentGetter?.get();
    const scene = sceneComponentGetter?.get();
    for (const { prefab, sceneHolder } of items) {
      const node = factory.create(prefab);
      parent.addChild(node);
      sceneInterface?.addItem(node);
      if (!sceneHolder) continue;
      if (!scene) throw new Error(`Cannot add the holder "${sceneHolder}": there is no scene component`);
      scene._holders.push(new SceneHolder(sceneHolder, node));
    }
    sceneInterface?.init();
    if (initialItems)
      sceneInterface?.showInterface({ items: initialItems, force: true, withoutAnimation: true });
  }
}
