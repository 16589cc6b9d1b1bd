import { type Browser, chromium } from 'playwright-core';
import { findChromium } from '../run/chromium.mjs';

/** Milliseconds until a page gives up what never comes. The driver's own 30 s are too few on a busy machine. */
export const PATIENCE = 180_000;

/** What only somebody at the screen needs, or what asks the net. It takes the place of the driver's own list. */
const LEFT_OUT = [
  // Two hidden pages for each new player.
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

/** It draws without a graphics card, and is silent. */
export const launchBrowser = (): Promise<Browser> =>
  chromium.launch({
    executablePath: findChromium(),
    args: [
      '--use-gl=angle',
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      '--disable-quic',
      '--mute-audio',
      // Pages live for seconds: making their code faster takes longer than it saves.
      '--js-flags=--no-maglev --no-turbofan',
      `--disable-features=${LEFT_OUT.join()}`,
    ],
  });
