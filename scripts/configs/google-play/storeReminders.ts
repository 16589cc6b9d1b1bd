import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import {
  GooglePlayGamePCLocalNotificationProvider,
  LocalNotificationHandlers,
  LocalNotificationMessage,
} from '@quorvane/hostlink';
import { AvailDailyBonusLocalNotificationHandler } from '../../notifications/local/handlers/AvailDailyBonusLocalNotificationHandler';
import { BoardGameFinishLocalNotificationHandler } from '../../notifications/local/handlers/BoardGameFinishLocalNotificationHandler';
import { BoardGameStartLocalNotificationHandler } from '../../notifications/local/handlers/BoardGameStartLocalNotificationHandler';
import { ChestTimerUnlockedLocalNotificationHandler } from '../../notifications/local/handlers/ChestTimerUnlockedLocalNotificationHandler';
import { DailyTasksFinishLocalNotificationHandler } from '../../notifications/local/handlers/DailyTasksFinishLocalNotificationHandler';
import { DailyTasksStartLocalNotificationHandler } from '../../notifications/local/handlers/DailyTasksStartLocalNotificationHandler';
import { EasterFinishLocalNotificationHandler } from '../../notifications/local/handlers/EasterFinishLocalNotificationHandler';
import { GeneratorsRecoveredLocalNotificationHandler } from '../../notifications/local/handlers/GeneratorsRecoveredLocalNotificationHandler';
import { RecoveredEnergyLocalNotificationHandler } from '../../notifications/local/handlers/RecoveredEnergyLocalNotificationHandler';
import { NativeLocalNotificationProvider } from '../../notifications/local/providers/NativeLocalNotificationProvider';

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
