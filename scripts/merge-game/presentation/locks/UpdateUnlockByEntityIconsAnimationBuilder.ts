import { type Entity, UnlockByEntityComponent, type World } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import type { MergeItemDefinitions } from '../../../legacy/components/services/MergeItemDefinition';
import { LockingEntityViewComponent } from '../marks/LockingEntityViewComponent';
import { gridOf } from '../toolkit/boardPlaces';
import { itemView } from '../toolkit/itemViews';

export interface UnlockByEntityIconsOptions {
  world: World;
  linesConfig: MergeItemDefinitions;
}

/** Shows on every item which closed one waits for it, now that some lock has changed. */
export class UpdateUnlockByEntityIconsAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: UnlockByEntityIconsOptions) {
    super({});
  }

  override build(): AnimationData[][] {
    const lines = this._findWaitingLines();
    const update = (): void =>
      gridOf(this._options.world)?.forEachEntities((item) => showIcon(item, lines.get(item.type)));
    return [[new AnimationData(null, new FunctionAnimation(update))]];
  }

  /** By the type that is needed; of several that need it the last one counts. */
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
