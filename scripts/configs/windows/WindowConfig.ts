import { CollectionGameWindowConfig } from '../card-collection/CollectionGameWindowConfig';
import type { CollectionGameWindow } from '../card-collection/CollectionGameWindows';
import { WINDOWS, type WindowId, type WindowKey } from '../constants/WindowConstants';
import { accountWindows } from './accountWindows';
import { battlePassWindows } from './battlePassWindows';
import { boardWindows } from './boardWindows';
import { CashDashBattlePassWindows } from './CashDashBattlePassWindows';
import { eventWindows } from './eventWindows';
import { GameBirthdayWindow } from './GameBirthdayWindow';
import type { GameWindow } from './GameWindow';
import { makeoverWindows } from './makeoverWindows';
import { offerWindows } from './offerWindows';
import { roomWindows } from './roomWindows';
import { SelectItemWindow } from './SelectItemWindow';
import { shopWindows } from './shopWindows';
import { systemWindows } from './systemWindows';
import { windowTemplates } from './templates';

const rows: Record<WindowKey, GameWindow> = {
  ...accountWindows,
  ...battlePassWindows,
  ...boardWindows,
  ...eventWindows,
  ...makeoverWindows,
  ...offerWindows,
  ...roomWindows,
  ...shopWindows,
  ...systemWindows,
  ...SelectItemWindow,
  ...GameBirthdayWindow,
  ...CashDashBattlePassWindows,
};

const byId = Object.fromEntries(
  Object.entries(rows).map(([key, window]) => [WINDOWS[key as WindowKey], window]),
) as Record<WindowId, GameWindow>;

type Template = keyof typeof windowTemplates;

/** How every window looks, by its id, together with the templates that windows name as their parent. */
export const WindowConfig: Readonly<Record<WindowId | Template | CollectionGameWindow, GameWindow>> = {
  ...windowTemplates,
  ...CollectionGameWindowConfig,
  ...byId,
};
