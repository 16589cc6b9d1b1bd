import { type LayoutOptions, type WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { Component, component, instantiateFrom, Layout, type Node, record } from '@quorvane/stage';

/** Stored prefabs use this misspelt name, so it has to stay. */
@record
export class HoldersMapComponentHoler {
  constructor(
    public key = '',
    public node: Node | null = null,
  ) {}
}

/** Puts prefabs into named places. */
@component('HoldersMapComponent', { menu: 'Ruzid/Common/Components/HoldersMapComponent' })
export class HoldersMapComponent extends Component {
  _holders: HoldersMapComponentHoler[] = [];

  /** Takes, for each place, the address of a prefab or the options of a layout. */
  instantiateItems(
    items: Readonly<Record<string, string | LayoutOptions | undefined>>,
    window?: WindowComponent | null,
  ): void {
    for (const { key, node } of this._holders) {
      const item = Object.hasOwn(items, key) ? items[key] : undefined;
      if (item && node) putInto(node, item, window);
    }
  }
}

function putInto(place: Node, item: string | LayoutOptions, window?: WindowComponent | null): void {
  const options = typeof item === 'string' ? { prefab: item } : item;
  const node = instantiateFrom(options.prefab ?? '');
  place.addChild(node);
  place.getComponent(Layout)?.refresh();
  const layout = node.getComponent(WindowLayoutComponent);
  if (!layout) return;
  if (window) layout.window = window;
  layout.initialize(options);
}
