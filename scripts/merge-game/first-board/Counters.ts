/*
 * Shows amounts that may lag behind the wallet. The wallet holds the truth at once, while the
 * shown amounts stay as they are until update is called for a type, and then run towards the
 * wallet's value. Level and progress have no such copy and are read from the wallet directly.
 */
import { Label, type Node, ProgressBar, Sprite, tween } from '@quorvane/stage';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { resourcePicture } from './art';
import { bump } from './moves';
import type { Wallet } from './Wallet';

const { crystal, energy, experienceLevel, experiencePoint } = resourcesEnum;
/** Each has a counter of its name. */
export const COUNTED = ['energy', 'money', 'crystal'] as const;

/** What the player has. New money only counts once it has arrived. */
export class Counters {
  private readonly _nodes = new Map<number, Node>();
  private readonly _shown = new Map<number, { amount: number }>();

  constructor(
    private readonly _wallet: Wallet,
    nodes: readonly Node[],
    private readonly _level: Node,
  ) {
    for (const node of nodes) {
      const type = resourcesEnum[node.name as (typeof COUNTED)[number]];
      this._nodes.set(type, node);
      this._iconOf(type).getComponent(Sprite)!.spriteFrame = resourcePicture(type);
      // Kept in an object, because the tween changes the amount in place and _write reads it from
      // there.
      this._shown.set(type, { amount: _wallet.get(type) });
      this._write(type);
    }
    this._showLevel();
    // A single slot, so another Counters on the same wallet would take it over from this one.
    _wallet.refilled = () => this.update(energy);
  }

  /** Where things of this kind fly to. */
  targetOf(type: number): Node {
    // Experience has no counter node, so it goes to the icon of the level.
    return type === experiencePoint ? this._level.child('icon')! : this._iconOf(type);
  }

  update(type: number): void {
    const icon = this.targetOf(type);
    if (type === experiencePoint) {
      this._showLevel();
      // A new level brings some of these.
      for (const gift of [energy, crystal]) this._count(gift);
    } else this._count(type);
    bump(icon);
  }

  private _iconOf(type: number): Node {
    return this._nodes.get(type)!.child('icon')!;
  }

  private _count(type: number): void {
    const shown = this._shown.get(type)!;
    const amount = this._wallet.get(type);
    const onChange = (): void => this._write(type);
    // Starts from what is shown now, not from the last goal, so a second update on the way goes on
    // without a jump. Going from 100 to 120 passes values such as 107.4, hence the rounding in
    // _write.
    tween(shown).to(0.3, { amount }, { easing: 'sineOut', onChange }).start();
  }

  private _write(type: number): void {
    const label = this._nodes.get(type)!.child('amount')!.getComponent(Label)!;
    label.string = String(Math.round(this._shown.get(type)!.amount));
  }

  private _showLevel(): void {
    this._level.find('icon/amount')!.getComponent(Label)!.string = String(this._wallet.get(experienceLevel));
    this._level.child('progress')!.getComponent(ProgressBar)!.progress = this._wallet.levelProgress;
  }
}
