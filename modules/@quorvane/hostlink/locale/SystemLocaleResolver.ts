import { system } from '@quorvane/stage';
import { LocaleResolver } from './LocaleResolver';

/** Takes the device's language. */
export class SystemLocaleResolver extends LocaleResolver {
  /** Phones put the script after a "#", as in "zh_CN_#Hans"; the region doesn't matter. */
  protected override async _getLocale(): Promise<string> {
    const script = /#([a-z]+)/i.exec(system.languageCode)?.[1];
    return script ? `${system.language}-${script}` : system.language;
  }
}
