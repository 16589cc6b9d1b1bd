import { Inject } from '@quorvane/corebits';
import {
  type LocalNotificationMessage,
  LocalNotificationProvider,
  microsoftStartKit,
} from '@quorvane/hostlink';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';

export class MicrosoftStartLocalNotificationProvider extends LocalNotificationProvider {
  @Inject('languageHelper', false) private readonly languages!: LanguageHelper;

  override async add(type: number, { title = '', text = '', delay = 0 }: LocalNotificationMessage) {
    try {
      await microsoftStartKit().scheduleNotificationAsync({
        title: this.languages.get(title),
        description: this.languages.get(text),
        type,
        minDelayInSeconds: delay,
      });
    } catch (error) {
      console.error("Can't schedule notification", error);
    }
  }
}
