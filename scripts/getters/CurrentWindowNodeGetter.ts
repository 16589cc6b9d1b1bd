import type { Getter } from '@quorvane/corebits';
import type { Node } from '@quorvane/stage';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';

interface Options {
  /** Names of children, with "/" between them. */
  path: string;
  /** The key of the window's layout from which the path starts. */
  layout: string;
  windowsHelper: Pick<WindowsHelper, 'getCurrentWindow'>;
}

/** Finds a node in the window in front. */
export class CurrentWindowNodeGetter implements Getter<Node> {
  constructor(private readonly options: Options) {}

  get(): Node {
    const { path, layout: key, windowsHelper } = this.options;
    const window = windowsHelper.getCurrentWindow();
    const layout = window?.getLayout(key);
    if (!layout) throw new Error(`There is no layout "${key}" in the window "${window?.key ?? 'none'}"`);
    const node = layout.node.find(path);
    if (!node) throw new Error(`Not found Node by path '${path}'`);
    return node;
  }
}
