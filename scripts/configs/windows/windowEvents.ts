import { WindowComponent } from '@quorvane/playrig';

/** Events by which buttons notify the action that opened the window. The layouts share these tokens. */
export const windowEvents = {
  close: WindowComponent.EVENT_CLOSE,
  selectConfirmed: Symbol('SelectItemWindowLayoutComponent.EVENT_SELECT_CONFIRMED'),
  findGenerators: Symbol('MergeItemLineWindowLayoutComponent.EVENT_FIND_CLICK'),
  connectAccount: Symbol('ConnectAccountLayoutComponent.CONNECT'),
  eventRoom: Symbol('ProgressLayoutComponent.LOAD_ROOM'),
  makeoverReward: Symbol('MakeoverCompletedWindowLayoutComponent.EVENT_REWARD_CLICK'),
} as const;
