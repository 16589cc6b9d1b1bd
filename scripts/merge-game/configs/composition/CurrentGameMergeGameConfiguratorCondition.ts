import type { ConfiguratorCondition } from '../../../configurator/Configurator';
import { isForBoard } from './MergeGameConfiguratorContext';

export class CurrentGameMergeGameConfiguratorCondition implements ConfiguratorCondition {
  private readonly _mergeGameKey: string;

  constructor({ mergeGameKey }: { mergeGameKey: string }) {
    this._mergeGameKey = mergeGameKey;
  }

  check(context?: unknown): boolean {
    return isForBoard(context, this._mergeGameKey);
  }
}
