import type { BackdropManager } from '../../ui/backdrop';
import { TutorialScenarioBuilder } from '../builders';
import type { ScenarioTargetResolver } from '../ScenarioTargetResolver';
import { ScreenScenarioProducer } from './ScreenScenarioProducer';

export interface TargetProducerOptions {
  targetResolver?: ScenarioTargetResolver;
  backdropManager: BackdropManager;
}

/** The base of producers whose steps use targets and the backdrop. */
export class TargetScenarioProducer extends ScreenScenarioProducer {
  protected readonly _targetResolver: ScenarioTargetResolver | undefined;
  protected readonly _backdropManager: BackdropManager;

  constructor({ targetResolver, backdropManager }: TargetProducerOptions) {
    super();
    this._targetResolver = targetResolver;
    this._backdropManager = backdropManager;
  }

  protected _createBuilder(): TutorialScenarioBuilder {
    return new TutorialScenarioBuilder({
      targetResolver: this._targetResolver,
      backdropManager: this._backdropManager,
      changes: this._changes,
    });
  }
}
