import { director } from '@quorvane/stage';
import { DebugMetaData } from '../DebugMetaData';
import { MetaCondition } from '../MetaCondition';

/** What a scene is called that nobody has named. */
const UNNAMED = 'New Node';

export class SceneNameCondition extends MetaCondition {
  private readonly sceneName: string;

  constructor({ sceneName }: { sceneName: string }) {
    super();
    this.sceneName = sceneName;
  }

  override check(): boolean {
    const { sceneName } = this;
    const current = director.scene?.name;
    if (current === UNNAMED) {
      console.error('Движок вернул неверное имя сцены: переоткройте её в редакторе или закройте префаб');
    }
    const result = current === sceneName;
    if (this.debug) {
      this._emitDebugMetaData(
        new DebugMetaData({
          name: 'SceneNameCondition',
          description: 'Check that current scene is required',
          paramsRequired: sceneName,
          paramsReceived: current,
          result,
        }),
      );
    }
    return result;
  }
}
