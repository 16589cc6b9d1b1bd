import { config } from '#scripts/configs/config';
import { DebugMetaData } from '../DebugMetaData';
import { MetaCondition } from '../MetaCondition';

/** The game comes from one of these stores or portals. */
export class CurrentAppPlatformCondition extends MetaCondition {
  private readonly appPlatforms: readonly string[];

  constructor({ appPlatforms = [] }: { appPlatforms?: readonly string[] } = {}) {
    super();
    this.appPlatforms = appPlatforms;
  }

  override check(): boolean {
    const { appPlatforms } = this;
    const { currentAppPlatform } = config;
    const result = appPlatforms.includes(currentAppPlatform);
    if (this.debug) {
      this._emitDebugMetaData(
        new DebugMetaData({
          name: 'CurrentAppPlatformCondition',
          description: 'Check that current platform in require list',
          paramsRequired: appPlatforms,
          paramsReceived: currentAppPlatform,
          result,
        }),
      );
    }
    return result;
  }
}
