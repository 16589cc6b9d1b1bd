import type { WindowOptions } from '@quorvane/playrig';
import { CollectionGameWindowConfig } from '../card-collection/CollectionGameWindowConfig';
import type { CollectionGameWindow } from '../card-collection/CollectionGameWindows';
import { WINDOWS, type WindowId, type WindowKey } from '../constants/WindowConstants';
import { accountWindows } from './accountWindows';
import { battlePassWindows } from './battlePassWindows';
import { boardWindows } from './boardWindows';
import { CashDashBattlePassWindows } from './CashDashBattlePassWindows';
import { eventWindows } from './eventWindows';
import { GameBirthdayWindow } from './GameBirthdayWindow';
import { makeoverWindows } from './makeoverWindows';
import { offerWindows } from './offerWindows';
import { roomWindows } from './roomWindows';
import { SelectItemWindow } from './SelectItemWindow';
import { shopWindows } from './shopWindows';
import { systemWindows } from './systemWindows';
import { windowTemplates } from './templates';

const rows: Record<WindowKey, WindowOptions> = {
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
) as Record<WindowId, WindowOptions>;

type Template = keyof typeof windowTemplates;

/** How every window looks, by its id; beside them the templates that they name as their parent. */
export const WindowConfig: Readonly<Record<WindowId | Template | CollectionGameWindow, WindowOptions>> = {
  ...windowTemplates,
  ...CollectionGameWindowConfig,
  ...byId,
};
