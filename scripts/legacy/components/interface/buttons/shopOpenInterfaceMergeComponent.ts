import { Component, component, type Node } from '@quorvane/stage';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { playSound } from '../playSound';

/** Opens the shop of the current merge board. */
@component('shopOpenInterfaceMergeComponent', { menu: 'Ruzid/Main/Windows/Shop/ShopOpenMerge' })
export class shopOpenInterfaceMergeComponent extends Component {
  /** Nothing sets or reads it yet. */
  button: Node | null = null;

  /** The button calls it by name. */
  async onClick(): Promise<void> {
    playSound('buttonClick');
    await runAction(ACTIONS.SHOW_MERGE_SHOP_WINDOW);
  }
}
