import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import {
  GooglePlayGamePCLocalNotificationProvider,
  LocalNotificationHandlers,
  LocalNotificationMessage,
} from '@quorvane/hostlink';
import {
  ChestTimerUnlockedLocalNotificationHandler,
  GeneratorsRecoveredLocalNotificationHandler,
} from '../../notifications/local/boardReminders';
import {
  BoardGameFinishLocalNotificationHandler,
  BoardGameStartLocalNotificationHandler,
  DailyTasksFinishLocalNotificationHandler,
  DailyTasksStartLocalNotificationHandler,
  EasterFinishLocalNotificationHandler,
} from '../../notifications/local/eventReminders';
import { NativeLocalNotificationProvider } from '../../notifications/local/NativeLocalNotificationProvider';
import {
  AvailDailyBonusLocalNotificationHandler,
  RecoveredEnergyLocalNotificationHandler,
} from '../../notifications/local/playerReminders';

const handlers = [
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
    ticker: `${id}-local-notification-ticker`,
    title: `${id}-local-notification-title`,
    text: `${id}-local-notification-text`,
  });

/** What calls the player back into the game. */
export const storeReminders = {
  LocalNotificationProvider: DI.instance(
    GooglePlayGamePCLocalNotificationProvider,
    DI.instance(NativeLocalNotificationProvider),
    DI.cfg('DeviceInfo'),
  ),
  LocalNotificationHandlers: DI.instance(
    LocalNotificationHandlers,
    handlers.map((type) => DI.instance(type, { di: DI.self(), message: messageOf(type.ID) })),
  ),
};
