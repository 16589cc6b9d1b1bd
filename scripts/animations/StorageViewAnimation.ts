import type { Node } from '@quorvane/stage';
import type { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';
import type { StorageViewComponent } from '#scripts/merge-game/panels/storage/StorageViewComponent';
import { type NodeAnimation, playTween } from './NodeAnimation';

interface Options {
  /** `disable` keeps the player from scrolling the button away, `enable` allows it again. */
  action: 'scroll' | 'enable' | 'disable' | 'shake' | (string & {});
  /** The reward's target. Nothing happens unless it is the storage button. */
  flyTo?: Node | false | null;
  /** How many pixels a shake moves the button to each side; 2 if left out. */
  strength?: number;
}

/** Seconds for each movement while it is shaken. */
const STEP = 0.03;

/**
 * One step while a reward flies to the storage button. Depending on `action`, it brings the button into view,
 * keeps it there or shakes it.
 */
export class StorageViewAnimation implements NodeAnimation {
  private readonly _storageView: StorageViewComponent | null;

  constructor(private readonly options: Options) {
    const { flyTo } = options;
    const item = flyTo ? flyTo.getComponent<interfaceItemComponent>('interfaceItemComponent') : null;
    const isStorage = flyTo && item?.id === 'storageButton';
    this._storageView = isStorage ? flyTo.getComponent<StorageViewComponent>('StorageViewComponent') : null;
  }

  async run(): Promise<void> {
    const { _storageView: view } = this;
    if (!view?.isValid) return;
    const { action } = this.options;
    if (action === 'scroll') {
      await view.scrollToStorage();
      if (!view.shown) await view.show();
    } else if (action === 'shake') await this.shake(view._storageButton?.node ?? view.node);
    else if ((action === 'enable' || action === 'disable') && view._scrollView) {
      view._scrollView.enabled = action === 'enable';
    }
  }

  /** Moves by steps that add up to 0, as the next reward may arrive before the button has come to rest. */
  private shake(node: Node): Promise<void> {
    const { strength: s = 2 } = this.options;
    const steps = [
      [-s, 0],
      [s, 0],
      [s, -s],
      [-s, s],
      [-s, s],
      [s, -s],
      [s, 0],
      [-s, 0],
    ] as const;
    return playTween(node, (motion) => {
      for (const [x, y] of steps) motion.by(STEP, { x, y });
    });
  }
}
