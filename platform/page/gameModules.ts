import type { Modules } from '@quorvane/stage';
import { resourceModules } from '#assets/kit/hud/resourceModules';
import { localeModules } from '#assets/locales/localeModules';
import { roomModules } from '#assets/rooms/roomModules';

const written: Modules = import.meta.glob(['./resources/**/*.ts', './fader/**/*.ts', './fonts/main*.ts'], {
  base: '../../assets',
});

/** All content that is written as modules. Nothing of it is loaded before it is needed. */
export const gameModules: Modules = { ...written, ...localeModules, ...resourceModules, ...roomModules };
