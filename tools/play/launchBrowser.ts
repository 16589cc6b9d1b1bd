import { type Browser, chromium } from 'playwright-core';
import { findChromium } from '../run/chromium.mjs';

/** It draws without a graphics card, and is silent. */
export const launchBrowser = (): Promise<Browser> =>
  chromium.launch({
    executablePath: findChromium(),
    args: ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--mute-audio'],
  });
