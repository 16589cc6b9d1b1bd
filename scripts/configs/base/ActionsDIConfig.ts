import { DI, ObjectFactory } from '@quorvane/corebits';
import { ActionCaller, ActionManager, SequenceAction } from '@quorvane/playrig';
import { RunActions } from '#scripts/meta/actions/base/deciding';
import { ActionConfig } from '../actions/ActionConfig';

const actionManager = DI.cfg('ActionManager');

/** The services that run actions, and the templates that the action tables are written with. */
export const ActionsDIConfig = {
  ActionManager: DI.singleton(ActionManager, DI.cfg('ActionFactory')),
  ActionFactory: DI.instance(ObjectFactory, DI.self(), DI.raw(ActionConfig)),
  ActionCaller: DI.instance(ActionCaller, {
    actionManager,
    actions: [],
  }),
  SequenceAction: DI.instance(SequenceAction, { actionManager, di: DI.self() }),
  RunActions: DI.instance(RunActions, { actionManager }),
};
