import { type Browser, chromium } from 'playwright-core';
import { findChromium } from '../run/chromium.mjs';

/** Milliseconds that a page waits for something. The driver's own 30 s are too few on a busy machine. */
export const PAGE_TIMEOUT = 180_000;

/**
 * Features that are only useful to somebody at the screen, use the network or disturb the driver. Replaces
 * the driver's own list.
 */
const DISABLED_FEATURES = [
  // Each of the first two opens a hidden page for every new player.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'ThirdPartyStoragePartitioning',
];

/** Starts a browser that draws without a graphics card and plays no sound. */
export const launchBrowser = (): Promise<Browser> =>
  chromium.launch({
    executablePath: findChromium(),
    args: [
      '--use-gl=angle',
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      '--disable-quic',
      '--mute-audio',
      // Pages live for seconds, so optimising their code would take longer than it saves.
      '--js-flags=--no-maglev --no-turbofan',
      `--disable-features=${DISABLED_FEATURES.join()}`,
    ],
  });
