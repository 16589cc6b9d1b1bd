import type { Modules } from '@quorvane/stage';
import { diceBoardModules } from '#assets/kit/dice-board/seasonPrefabs';
import { resourceModules } from '#assets/kit/hud/resourceModules';
import { localeModules } from '#assets/locales/localeModules';
import { roomModules } from '#assets/rooms/roomModules';

/** Prefabs and scenes are small, and most are wanted at once: a file for each would be a hundred more requests. */
const written = import.meta.glob(
  ['./resources/**/*.ts', './fader/**/*.ts', './fonts/main*.ts', './event-collection-game/*.ts'],
  { base: '../../assets', eager: true },
);

const ready: Modules = Object.fromEntries(
  Object.entries(written).map(([file, module]) => [file, async () => module]),
);

/** All content that is written as modules. Rooms and texts are fetched when they are needed. */
export const gameModules: Modules = {
  ...ready,
  ...localeModules,
  ...resourceModules,
  ...diceBoardModules,
  ...roomModules,
};
