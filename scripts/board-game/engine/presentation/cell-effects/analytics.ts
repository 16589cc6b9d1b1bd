import type { Entity, World } from '@quorvane/tesselix/engine';
import { type Animation, ChainAnimation, FunctionAnimation } from '@quorvane/tesselix/view';
import type { Sdks } from '#scripts/sdks/sdks';
import { LevelComponent } from '../../buildings';
import { type BoardGameCellEffect, buildingOf } from '../../cell-effects/effects';
import { entitiesWith } from '../../graph/EntityRepositoryComponent';
import { cellUnder } from '../../graph/links';
import { MovesComponent } from '../../movement/MovesComponent';
import type { CellEffectAnimationCreator, EffectOutcome } from './BoardGameCellEffectAnimationBuilder';
import { currentMove } from './readHop';

/** Reports each effect when its animation is over, even if there was nothing to show. */
export class AnalyticsCellEffectAnimationCreator implements CellEffectAnimationCreator {
  constructor(
    private readonly _creator: CellEffectAnimationCreator,
    protected readonly _world: World,
    private readonly _sdks: Pick<Sdks, 'analytics'>,
  ) {}

  create(effect: BoardGameCellEffect, outcome: EffectOutcome): Animation {
    const cell = cellUnder(currentMove(this._world)?.entity);
    const isReported = cell && this._shouldReport();
    const animation = this._creator.create(effect, outcome);
    if (!isReported) return animation;
    const report = (): void => {
      const record = { type: 'cellEffect', cell: cell.type, effect: effect.type, ...this._describe(cell) };
      this._sdks.analytics.event('game:events:boardGame', record);
    };
    return new ChainAnimation([animation, new FunctionAnimation(report)]);
  }

  protected _shouldReport(): boolean {
    return true;
  }

  protected _describe(_cell: Entity): object {
    return {};
  }
}

/** Reports only the last hop of a move. */
export class AnalyticsMovesCellEffectAnimationCreator extends AnalyticsCellEffectAnimationCreator {
  protected override _shouldReport(): boolean {
    const counters = currentMove(this._world)?.entity.getEnabledComponentsByClass(MovesComponent) ?? [];
    return counters.reduce((sum, { moves }) => sum + moves, 0) === 1;
  }
}

export class AnalyticsAddBuildingLevelCellEffectAnimationCreator extends AnalyticsCellEffectAnimationCreator {
  protected override _describe(cell: Entity): object {
    const levelOf = (building: ReturnType<typeof buildingOf>) =>
      building?.getEnabledComponentByClass(LevelComponent);
    const building = buildingOf(this._world, cell);
    const finished = entitiesWith(this._world, LevelComponent).filter((one) => !levelOf(one)?.canLevelUp);
    return { buildingLevel: levelOf(building)?.level, buildingsWithMaxLevel: finished.length };
  }
}
