// Not used yet.

import { Component, component, type Node, record } from '@quorvane/stage';

/** Prefabs store rooms by their ids; languages, platforms and ways to sign in by positions in a list. */
export type CaseKey = string | number;

@record
export class NodeCaseComponent {
  constructor(
    public key: CaseKey = '',
    public node: Node | null = null,
  ) {}
}

/** Shows one of several nodes. */
@component('SwitchNodeComponent', { menu: 'Ruzid/SwitchNode/Any' })
export class SwitchNodeComponent extends Component {
  /** Looks for the key in every frame. */
  _update = false;
  _cases: NodeCaseComponent[] = [];
  /** Shown when no case fits. */
  _defaultCase: Node | null = null;

  override onLoad(): void {
    this._updateCase();
  }

  override start(): void {
    // Again, as the language or the like may have changed since `onLoad`.
    this._updateCase();
  }

  override update(): void {
    if (this._update) this._updateCase();
  }

  setCase(key: CaseKey | undefined): void {
    const found = this._cases.find((one) => key !== undefined && String(one.key) === String(key));
    const shown = found ? found.node : this._defaultCase;
    for (const node of [...this._cases.map((one) => one.node), this._defaultCase]) {
      if (node) node.active = node === shown;
    }
  }

  /** Null leaves everything as it is; a key without a case shows the default. */
  protected _getCurrentCaseKey(): CaseKey | undefined | null {
    return null;
  }

  protected _updateCase(): void {
    const key = this._getCurrentCaseKey();
    if (key !== null) this.setCase(key);
  }
}

/** Returns a value's position in a list whose positions are stored in prefabs. */
export function positionIn(list: readonly unknown[], value: unknown): number | undefined {
  const index = list.indexOf(value);
  return index < 0 ? undefined : index;
}
