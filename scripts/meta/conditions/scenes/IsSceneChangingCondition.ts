import type { SceneFaderContext } from '#scripts/scene-manager/SceneFaderContext';
import { MetaCondition } from '../MetaCondition';

interface Options {
  sceneFaderContext: Pick<SceneFaderContext, 'sceneIsChanging'>;
}

export class IsSceneChangingCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    return this.options.sceneFaderContext.sceneIsChanging();
  }
}
