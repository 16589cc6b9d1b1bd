import { ScriptLoader } from '@quorvane/corebits';

export const PlatformSDKLoader = {
  async loadSDK(address: string, attributes?: Record<string, string>): Promise<void> {
    await ScriptLoader.loadScript(address, attributes);
  },
};
