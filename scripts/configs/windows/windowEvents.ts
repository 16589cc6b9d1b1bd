import { WindowComponent } from '@quorvane/playrig';

/** Events by which buttons and layouts tell the action that opened the window what the player has tapped. */
export const windowEvents = {
  close: WindowComponent.EVENT_CLOSE,
  selectConfirmed: Symbol('SelectItemWindowLayoutComponent.EVENT_SELECT_CONFIRMED'),
  findGenerators: Symbol('MergeItemLineWindowLayoutComponent.EVENT_FIND_CLICK'),
  connectAccount: Symbol('ConnectAccountLayoutComponent.CONNECT'),
  eventRoom: Symbol('ProgressLayoutComponent.LOAD_ROOM'),
  makeoverReward: Symbol('MakeoverCompletedWindowLayoutComponent.EVENT_REWARD_CLICK'),
} as const;
