import { type NativeBridge, nativeBridge } from '@quorvane/hostlink';
import { bundles, gameSource } from '@quorvane/stage';
import { loadFonts } from '#assets/fonts/fonts';
import { localeModules } from '#assets/locales/localeModules';
import { installBrowserBridge } from '#platform/bridge/browserBridge';
import { config } from '#scripts/configs/config';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';

declare global {
  interface Window {
    phone: NativeBridge;
  }
}

config.set('backendUrl', `${location.origin}/shop/`);
installBrowserBridge();
bundles.setSource(gameSource({ modules: localeModules }));
await Promise.all([loadFonts(), languageHelper.loadLocale('en')]);
window.phone = nativeBridge;
