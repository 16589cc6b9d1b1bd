import { type NativeBridge, nativeBridge } from '@quorvane/hostlink';
import { bundles, gameSource, globalEvents } from '@quorvane/stage';
import { loadFonts } from '#assets/fonts/fonts';
import { localeModules } from '#assets/locales/localeModules';
import { installBrowserBridge } from '#platform/bridge/browserBridge';
import { GameEvents } from '#scripts/common/GameEvents';
import { SceneEvents } from '#scripts/common/SceneEvents';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';

declare global {
  interface Window {
    phone: NativeBridge;
    /** What the game does when the player has deleted their data. */
    playerLeaves(): void;
    /** What the game does when its first scene is there. */
    gameLoads(): void;
  }
}

installBrowserBridge();
bundles.setSource(gameSource({ modules: localeModules }));
await Promise.all([loadFonts(), languageHelper.loadLocale('en')]);
window.playerLeaves = () => globalEvents.emit(GameEvents.PLAYER_DELETED);
window.gameLoads = () => globalEvents.emit(SceneEvents.GAME_LOADED);
window.phone = nativeBridge;
