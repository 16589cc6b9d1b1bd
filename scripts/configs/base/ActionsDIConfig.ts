import { DI, ObjectFactory } from '@quorvane/corebits';
import { ActionCaller, ActionManager, SequenceAction } from '@quorvane/playrig';
import { RunActions } from '../../meta/actions/base/deciding';
import { ActionConfig } from '../actions/ActionConfig';

const actionManager = DI.cfg('ActionManager');

/** What runs actions, and the templates with which the action maps are written. */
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
