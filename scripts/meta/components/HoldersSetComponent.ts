import { Component, component, instantiateFrom, Layout, type Node, type Prefab } from '@quorvane/stage';

type Item = string | { readonly prefab: Prefab | string };

/** Puts the first prefab into the first place, and so on. */
@component('HoldersSetComponent', { menu: 'Ruzid/Common/Components/HoldersSetComponent' })
export class HoldersSetComponent extends Component {
  _holders: Node[] = [];

  getHolders(): readonly Node[] {
    return this._holders;
  }

  instantiateItems(items: readonly (Item | null | undefined)[]): void {
    for (const [index, holder] of this._holders.entries()) {
      const item = items[index];
      if (!item) continue;
      holder.addChild(instantiateFrom(typeof item === 'string' ? item : item.prefab));
      holder.getComponent(Layout)?.refresh();
    }
  }
}
