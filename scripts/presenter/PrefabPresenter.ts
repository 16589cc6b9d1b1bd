import type { Getter } from '@quorvane/corebits';
import type { Presenter } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';

export interface PrefabPresenterOptions {
  factory: { create(name: string): Node };
  parentNodeGetter: Getter<Node>;
  items: readonly { prefab: string }[];
}

/** Puts prefabs into a scene before the game in that scene looks for them. */
export class PrefabPresenter implements Presenter {
  constructor(private readonly options: PrefabPresenterOptions) {}

  async init(): Promise<void> {
    const { factory, parentNodeGetter, items } = this.options;
    const parent = parentNodeGetter.get();
    for (const { prefab } of items) parent.addChild(factory.create(prefab));
  }
}
