import { Component, component, type Node, record } from '@quorvane/stage';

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

  setIcon(line: string): void {
    for (const { entityLine, icon } of this._icons) if (icon) icon.active = entityLine === line;
  }
}
