import { Component, component, type Node, record, type Sprite } from '@quorvane/stage';
import { service } from '../../../common/services';
import type { MergeLine } from '../../../configs/merge/mergeItemsLines';

export class LockingEntityIcon {
  entityLine = '';
  icon: Node | null = null;

  constructor(fields: Partial<LockingEntityIcon> = {}) {
    Object.assign(this, fields);
  }
}
record(LockingEntityIcon);

/** Tells which line of locked items waits for this one. */
@component('LockingEntityViewComponent', { menu: 'MergeGame/LockingEntityViewComponent' })
export class LockingEntityViewComponent extends Component {
  _icons: LockingEntityIcon[] = [];
  /** Shows the first item of any line. */
  _lineSprite: Sprite | null = null;

  setIcon(line: string): void {
    if (this._lineSprite) this.#showFirstOf(line, this._lineSprite);
    for (const { entityLine, icon } of this._icons) if (icon) icon.active = entityLine === line;
  }
  #showFirstOf(line: string, sprite: Sprite): void {
    const [first] = service('mergeHelper').getMergeItemsLines()[line as MergeLine] ?? [];
    if (first !== undefined) sprite.spriteFrame = service('metaHelper').getMergeItemView(first);
  }
}
