import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import { ConsentActionsConfig } from '../../meta/actions/windows/ConsentActionsConfig';
import { WindowActionsConfig } from '../../meta/actions/windows/WindowActionsConfig';
import { SceneManagerActionsConfig } from '../../scene-manager/SceneManagerActionsConfig';
import { ACTIONS } from '../constants/ActionConstants';
import { gameActions } from './gameActions';
import { InterfaceActionsConfig } from './InterfaceActionsConfig';
import { SignActionsConfig } from './SignActionsConfig';
import { systemActions } from './systemActions';

const nothing = DI.from('RunActions', { actions: [] });

/** What scenes ask for in every round although there is nothing to show. An entry of any other map goes before. */
const quietActions = {
  [ACTIONS.CHECK_NEED_TERMS_WINDOWS_ON_LOAD_BY_PLATFORM_AND_USER_CREATION_DATE]: nothing,
  [ACTIONS.TRY_SHOW_WELCOME_BACK_WINDOW]: nothing,
  [ACTIONS.TRY_SHOW_STARTER_OFFER]: nothing,
  [ACTIONS.TRY_SHOW_EVENT_OFFER]: nothing,
  [ACTIONS.TRY_SHOW_EVENT_PROGRESS_INFO_WINDOW]: nothing,
  [ACTIONS.TRY_SHOW_ROOM_PACK_WINDOW]: nothing,
};

/** Everything that can be asked for by name. */
export const ActionConfig: Readonly<Record<string, InstanceBuilderDI>> = {
  ...quietActions,
  ...systemActions,
  ...gameActions,
  ...SignActionsConfig,
  ...InterfaceActionsConfig,
  ...WindowActionsConfig,
  ...ConsentActionsConfig,
  ...SceneManagerActionsConfig,
};
