import { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import { AssetsManagerBundleResolver } from '#scripts/assets-manager/AssetsManagerBundleResolver';
import { AssetsManagerCharactersStrategy } from '#scripts/assets-manager/strategies/AssetsManagerCharactersStrategy';

/** Loads the faces of the characters who talk on a test page. */
export const faces = new AssetsManager({
  defaultResolverKey: 'bundle',
  defaultStrategyKey: 'characters',
  resolvers: { bundle: new AssetsManagerBundleResolver() },
  strategies: {
    characters: new AssetsManagerCharactersStrategy({
      bundle: 'resources',
      dir: 'characters',
      spritePath: 'sprite',
      iconsPath: 'icons',
    }),
  },
});
