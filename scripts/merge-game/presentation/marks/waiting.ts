// Marks that show what a locked item waits for, both on that item and on the one it needs.

import { Component, component, type Node, type ProgressBar, record, type Sprite } from '@quorvane/stage';
import {
  type Entity,
  UnlockByEntityComponent,
  UnlockByFuelComponent,
  type World,
} from '@quorvane/tesselix/engine';
import {
  AnimationData,
  FunctionAnimation,
  GameActionBuilder,
  PrefabRenderDecorator,
  type PrefabRenderDecoratorOptions,
} from '@quorvane/tesselix/view';
import { service } from '#scripts/common/services';
import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import type { MergeItemDefinitions } from '#scripts/legacy/components/services/MergeItemDefinition';
import { gridOf } from '../toolkit/boardPlaces';
import type { ForeverActionComponent } from '../toolkit/ForeverActionComponent';
import { itemView, lockTypeOf } from '../toolkit/itemViews';
import { FadingViewComponent } from './FadingViewComponent';

/** Shows for a moment what a locked item is waiting for. */
@component('UnlockByEntityViewComponent', { menu: 'MergeGame/UnlockByEntityViewComponent' })
export class UnlockByEntityViewComponent extends FadingViewComponent {
  _unlockEntitySprite: Sprite | null = null;
  _fadeAfterSeconds = 2;

  updateState(entity: Entity): void {
    this._cancelFadeOut();
    const [needed] = entity.getEnabledComponent(UnlockByEntityComponent.KEY)?.entitiesToUnlockIds ?? [];
    if (lockTypeOf(entity) === null || needed === undefined) {
      this.hide();
      return;
    }
    if (this._unlockEntitySprite) {
      this._unlockEntitySprite.spriteFrame = service('metaHelper').getMergeItemView(needed);
    }
    this._showFor(this._fadeAfterSeconds);
  }
}

/** Shows how much of its fuel a locked item has. */
@component('UnlockByFuelBarViewComponent', { menu: 'MergeGame/UnlockByFuelBarViewComponent' })
export class UnlockByFuelBarViewComponent extends FadingViewComponent {
  _progressBar: ProgressBar | null = null;
  _blinkIcon: ForeverActionComponent | null = null;
  /** Seconds of one blink. */
  _blinkDuration = 1.36;

  updateState(entity: Entity): void {
    const fuel = entity.getEnabledComponent(UnlockByFuelComponent.KEY);
    if (!fuel || fuel.isReadyToUnlock) {
      this.hide();
      return;
    }
    if (this._progressBar) this._progressBar.progress = fuel.currentFuelCount / fuel.needFuelToUnlock;
    this.show(true);
  }

  override show(fade = false): Promise<void> {
    this._blinkIcon?.runLoopAnim(this._blinkDuration);
    return super.show(fade);
  }

  override hide(fade = false): Promise<void> {
    this._blinkIcon?.stopLoopAnim();
    return super.hide(fade);
  }
}

export class UnlockByEntityRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity): void {
    node.getComponent(UnlockByEntityViewComponent)?.updateState(entity);
  }
}

export class UnlockByFuelBarRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity): void {
    node.getComponent(UnlockByFuelBarViewComponent)?.updateState(entity);
  }
}

/** The icon that stands for a line of locked items. */
@record
export class LockingEntityIcon {
  entityLine = '';
  icon: Node | null = null;

  constructor(fields: Partial<LockingEntityIcon> = {}) {
    Object.assign(this, fields);
  }
}

/** Shows which line of locked items is waiting for this one. */
@component('LockingEntityViewComponent', { menu: 'MergeGame/LockingEntityViewComponent' })
export class LockingEntityViewComponent extends Component {
  _icons: LockingEntityIcon[] = [];
  /** Shows the first item of the line. Unlike `_icons`, it can stand for any line. */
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

export interface LockingEntityOptions extends PrefabRenderDecoratorOptions {
  world: World;
  linesConfig: MergeItemDefinitions;
}

/**
 * Shows on a new item which line is waiting for it. If several are, the first one on the board counts, until
 * `UpdateUnlockByEntityIconsAnimationBuilder` shows the last.
 */
export class LockingEntityRenderDecorator extends PrefabRenderDecorator {
  private readonly _world: World;
  private readonly _linesConfig: MergeItemDefinitions;

  constructor({ world, linesConfig, ...options }: LockingEntityOptions) {
    super(options);
    this._world = world;
    this._linesConfig = linesConfig;
  }

  protected override _prepareDecorator(_name: string, node: Node, { type }: Entity): void {
    const waits = (item: Entity): boolean =>
      item.getEnabledComponent(UnlockByEntityComponent.KEY)?.entitiesToUnlockIds.includes(type) === true;
    const waiting = gridOf(this._world)?.filterEntities(waits)[0];
    const view = node.getComponent(LockingEntityViewComponent);
    if (waiting) view?.setIcon(this._linesConfig[waiting.type]?.entityLine ?? '');
    else if (view) node.active = false;
  }
}

export interface UnlockByEntityIconsOptions {
  world: World;
  linesConfig: MergeItemDefinitions;
}

/** Updates the icons of waiting lines on all items after a lock has changed. */
export class UpdateUnlockByEntityIconsAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: UnlockByEntityIconsOptions) {
    super();
  }

  override build(): AnimationData[][] {
    const lines = this._findWaitingLines();
    const update = (): void =>
      gridOf(this._options.world)?.forEachEntities((item) => showIcon(item, lines.get(item.type)));
    return [[new AnimationData(null, new FunctionAnimation(update))]];
  }

  /**
   * Returns the waiting lines, keyed by the item type that they need. If several need it, the last one
   * counts.
   */
  private _findWaitingLines(): Map<string, string> {
    const lines = new Map<string, string>();
    gridOf(this._options.world)?.forEachEntities((item) => {
      const line = this._options.linesConfig[item.type]?.entityLine ?? '';
      const needed = item.getEnabledComponent(UnlockByEntityComponent.KEY)?.entitiesToUnlockIds ?? [];
      for (const type of needed) lines.set(type, line);
    });
    return lines;
  }
}

function showIcon(item: Entity, line: string | undefined): void {
  const decorator = itemView(item)?.getDecorator('lockingEntity');
  if (!decorator) return;
  if (line) decorator.getComponent(LockingEntityViewComponent)?.setIcon(line);
  decorator.active = Boolean(line);
}
