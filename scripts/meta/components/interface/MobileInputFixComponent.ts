import { Component, component, type EditBox, type Node, system, view } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';

/** How much the background grows behind the lifted text. */
const GROWTH = 10;

/** Lifts a text field to the top of the screen, where a phone's keyboard doesn't hide it. */
@component('MobileInputFixComponent')
export class MobileInputFixComponent extends Component {
  /** In the Samsung version, fields are lifted only once one of them has been used. */
  static isFirstClickDone = false;

  _editBoxBg: Node | null = null;
  _editBox: EditBox | null = null;
  /** Hides this node while the field is lifted. */
  _isShouldBeHide = true;
  #reset: (() => void) | null = null;
  #placeholder = '';
  /** The node to which a lifted field returns. */
  #home: Node | null = null;

  override onLoad(): void {
    const [background, field] = [this._editBoxBg, this._editBox?.node];
    if (background && field) this.#reset = service('gameHelper').generateResetFunc([field, background]);
  }

  /** The text field calls this method and the next one by name. */
  onEditingDidBegan(): void {
    const box = this._editBox;
    if (!box) return;
    this.#placeholder = box.placeholder;
    box.placeholder = '';
    if (this.#mustLift()) this.#lift(box.node);
  }

  onEditingDidEnded(): void {
    const box = this._editBox;
    if (!box) return;
    box.placeholder = this.#placeholder;
    MobileInputFixComponent.isFirstClickDone = true;
    if (this.#home) this.#putBack(box.node, this.#home);
  }

  #mustLift(): boolean {
    const store: string = config.currentAppPlatform;
    if (store === config.general.appPlatforms.Samsung) return MobileInputFixComponent.isFirstClickDone;
    return system.isNative && system.os !== 'windows';
  }

  #lift(field: Node): void {
    const [background, row] = [this._editBoxBg, this.node.parent];
    if (!background || !row) return;
    this.#home = background.parent;
    background.setParent(row);
    field.setParent(row);
    if (this._isShouldBeHide) this.node.active = false;
    const { width, height } = view.visibleSize;
    const top = row.toLocal({ x: width / 2, y: height });
    const y = top.y - field.height / 2;
    field.setPosition(top.x, y);
    background.setPosition(top.x, y + GROWTH / 2);
    background.height += GROWTH;
  }

  #putBack(field: Node, home: Node): void {
    this.#home = null;
    if (this._isShouldBeHide) this.node.active = true;
    this._editBoxBg?.setParent(home);
    field.setParent(home);
    this.#reset?.();
    // `#reset` restores places and scales, but no sizes.
    if (this._editBoxBg) this._editBoxBg.height -= GROWTH;
  }
}
