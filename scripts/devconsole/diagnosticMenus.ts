// Console menus that show current values, so they are made anew each time they are opened.

import {
  type DevConsoleMenu,
  DevConsoleMenuGenerator,
  InputCallbackDevConsoleCommand,
} from '@quorvane/playrig/devconsole';
import { system } from '@quorvane/stage';
import type { BufferClickhouseAnalyticsProvider } from '#scripts/analytics/BufferClickhouseAnalyticsProvider';
import { config } from '#scripts/configs/config';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import { sdks } from '#scripts/sdks/sdks';
import {
  AddEventBufferClickhouseAnalyticsProviderDevConsoleCommand,
  ClearBufferClickhouseAnalyticsProviderDevConsoleCommand,
  SetBufferClickhouseAnalyticsProviderApiRouteDevConsoleCommand,
} from './commands/analytics/bufferCommands';
import { numberOf } from './commands/InputDevConsoleCommand';
import { wordsFor } from './words';

interface Player {
  userStorage: UserStorage;
}

/** Shows who is playing, and against which backend. */
export class InfoGameDevConsoleMenu extends DevConsoleMenuGenerator {
  /** The last known language and its code, for when the platform reports none. */
  private language = '';
  private languageCode = '';

  constructor(private readonly options: Player) {
    super();
  }

  override generate(): DevConsoleMenu {
    const { data } = this.options.userStorage;
    const device = data.auth?.find(({ type }) => type === 'device')?.id;
    this.language = system.language || this.language;
    this.languageCode = system.languageCode || this.languageCode;
    const rows = {
      'controls-sdk-id': `${sdks.social.getUserId() ?? ''} (${device ?? 'empty'})`,
      'controls-inner-id': data.id || 'empty',
      'controls-backend': config.backendUrl,
      'controls-sysLang': this.language,
      'controls-sysLangCode': this.languageCode,
    };
    return Object.fromEntries(
      Object.entries(rows).map(([key, value]) => [key, { title: `${wordsFor(key)}: ${value}` }]),
    );
  }
}

/** Shows how often an offer was bought, and changes that number. */
export class AdsOfferDevConsoleMenu extends DevConsoleMenuGenerator {
  constructor(private readonly options: Player & { offerId: string }) {
    super();
  }

  override generate(): DevConsoleMenu {
    const state = shopManagerComponent.getInstance()?.getOfferStateById(this.options.offerId);
    if (!state) return {};
    const { data } = state;
    const setCount = (next: (typed: number) => number) =>
      new InputCallbackDevConsoleCommand({
        callback: (text) => {
          data.purchasedCount = next(numberOf(text));
          this.options.userStorage.save();
        },
      });
    return {
      maxPurchasedCount: { title: `Max purchased count: ${data.maxPurchaseCount}` },
      purchasedCount: { title: `Current purchased count: ${data.purchasedCount}` },
      setPurchasedCount: { title: 'Set purchased count', command: setCount((typed) => typed) },
      addPurchasedCount: {
        title: 'Add purchased count',
        command: setCount((typed) => (data.purchasedCount ?? 0) + typed),
      },
    };
  }
}

const UNITS = ['B', 'kB', 'MB', 'GB', 'TB'];

/** Returns the size of a text with this many characters, such as "1.5 kB". Each counts as one byte. */
export function sizeText(letters: number): string {
  const unit = letters > 0 ? Math.floor(Math.log(letters) / Math.log(1024)) : 0;
  return `${Number((letters / 1024 ** unit).toFixed(2))} ${UNITS[unit]}`;
}

const keyOf = (what: string): string => `controls-category-analytics-buffer-${what}`;

/** Shows the events that are waiting to be uploaded, and commands to test their upload. */
export class AnalyticsBufferMenu extends DevConsoleMenuGenerator {
  constructor(private readonly provider: BufferClickhouseAnalyticsProvider) {
    super();
  }

  override generate(): DevConsoleMenu {
    const { provider } = this;
    const route = (path: string) =>
      new SetBufferClickhouseAnalyticsProviderApiRouteDevConsoleCommand(provider, path);
    const event = (isValid: boolean) =>
      new AddEventBufferClickhouseAnalyticsProviderDevConsoleCommand({
        provider,
        isValid,
        placeholder: keyOf('add-event-placeholder'),
      });
    return {
      info: { title: keyOf('data'), items: this.describe().map((title) => ({ title })) },
      'add-event': { title: keyOf('add-event'), command: event(true) },
      'add-invalid-event': { title: keyOf('add-invalid-event'), command: event(false) },
      'enable-errors': { title: keyOf('enable-errors'), command: route('/invalid-route') },
      'disable-errors': { title: keyOf('disable-errors'), command: route('/log-many') },
      blank: { title: '' },
      clear: {
        title: keyOf('clear'),
        command: new ClearBufferClickhouseAnalyticsProviderDevConsoleCommand(provider),
      },
    };
  }

  private describe(): string[] {
    const { storage, apiUrl, chunkKeySeparator, ...info } = this.provider.getDebugInfo();
    const share = Math.round((storage.size / info.storageSizeLimit) * 100);
    const timeOf = (key: string): string =>
      new Date(Number.parseInt(key.split(chunkKeySeparator)[0]!, 10)).toISOString();
    return [
      `URL: ${apiUrl}`,
      `apiBodyLimit: ${sizeText(info.apiBodyLimit)}`,
      `chunkSizeLimit: ${sizeText(info.chunkSizeLimit)}`,
      `storageSizeLimit: ${sizeText(info.storageSizeLimit)}`,
      `flushErrorTimeout: ${info.flushErrorTimeout}`,
      `isFlushing: ${info.isFlushing}`,
      `isClearing: ${info.isClearing}`,
      '',
      `Total size: ${sizeText(storage.size)} / ${sizeText(info.storageSizeLimit)} (${share} %)`,
      ...storage.chunks.map(
        ({ key, data, isLocked }) => `${key} (${timeOf(key)}): ${sizeText(data.length)} (${isLocked})`,
      ),
    ];
  }
}
