import { type NativeBridge, nativeBridge } from '@quorvane/hostlink';
import { loadFonts } from '#assets/fonts/fonts';
import { installBrowserBridge } from '#platform/bridge/browserBridge';
import { config } from '#scripts/configs/config';

declare global {
  interface Window {
    phone: NativeBridge;
  }
}

config.set('backendUrl', `${location.origin}/shop/`);
installBrowserBridge();
await loadFonts();
window.phone = nativeBridge;
