import type { BackdropManager } from '../../ui/backdrop';
import { ScreenScenarioProducer } from './ScreenScenarioProducer';

export interface BackdropProducerOptions {
  backdropManager: BackdropManager;
}

/** The base of producers whose steps concern the backdrop alone. */
export class BaseScenarioProducer extends ScreenScenarioProducer {
  protected readonly _backdropManager: BackdropManager;

  constructor({ backdropManager }: BackdropProducerOptions) {
    super();
    this._backdropManager = backdropManager;
  }
}
