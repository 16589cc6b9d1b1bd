import type { Getter } from '@quorvane/corebits';
import type { World } from '@quorvane/tesselix/engine';

type ViewClass<View> = abstract new (...args: never[]) => View;

interface ViewCollection {
  getView<View>(type: ViewClass<View>): View | null | undefined;
}

/** Finds a view that a board has registered. */
export class WorldViewGetter<View> implements Getter<View | null> {
  constructor(
    private readonly world: World,
    private readonly type: ViewClass<View>,
  ) {}

  get(): View | null {
    const views = this.world.getComponent('viewCollection') as unknown as ViewCollection | null;
    return views?.getView(this.type) ?? null;
  }
}
