import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import {
  GooglePlayGamePCLocalNotificationProvider,
  LocalNotificationHandlers,
  LocalNotificationMessage,
} from '@quorvane/hostlink';
import {
  ChestTimerUnlockedLocalNotificationHandler,
  GeneratorsRecoveredLocalNotificationHandler,
} from '#scripts/notifications/local/boardReminders';
import {
  BoardGameFinishLocalNotificationHandler,
  BoardGameStartLocalNotificationHandler,
  DailyTasksFinishLocalNotificationHandler,
  DailyTasksStartLocalNotificationHandler,
  EasterFinishLocalNotificationHandler,
} from '#scripts/notifications/local/eventReminders';
import { NativeLocalNotificationProvider } from '#scripts/notifications/local/NativeLocalNotificationProvider';
import {
  AvailDailyBonusLocalNotificationHandler,
  RecoveredEnergyLocalNotificationHandler,
} from '#scripts/notifications/local/playerReminders';
import { textKeys } from '../textKeys';

export const reminders = [
  RecoveredEnergyLocalNotificationHandler,
  AvailDailyBonusLocalNotificationHandler,
  ChestTimerUnlockedLocalNotificationHandler,
  GeneratorsRecoveredLocalNotificationHandler,
  DailyTasksStartLocalNotificationHandler,
  DailyTasksFinishLocalNotificationHandler,
  EasterFinishLocalNotificationHandler,
  BoardGameStartLocalNotificationHandler,
  BoardGameFinishLocalNotificationHandler,
];

const messageOf = (id: number): InstanceBuilderDI =>
  DI.instance(LocalNotificationMessage, {
    ticker: textKeys.reminder(id, 'ticker'),
    title: textKeys.reminder(id, 'title'),
    text: textKeys.reminder(id, 'text'),
  });

/** Reminders that call the player back into the game. */
export const storeReminders = {
  LocalNotificationProvider: DI.instance(
    GooglePlayGamePCLocalNotificationProvider,
    DI.instance(NativeLocalNotificationProvider),
    DI.cfg('DeviceInfo'),
  ),
  LocalNotificationHandlers: DI.instance(LocalNotificationHandlers, {
    handlers: reminders.map((type) => DI.instance(type, { di: DI.self(), message: messageOf(type.ID) })),
  }),
};
