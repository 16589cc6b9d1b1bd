import { Random } from '@quorvane/corebits';
import { DevConsoleCommand } from '@quorvane/playrig/devconsole';
import type { BufferClickhouseAnalyticsProvider } from '#scripts/analytics/BufferClickhouseAnalyticsProvider';
import { InputDevConsoleCommand, type InputOptions } from '../InputDevConsoleCommand';

/** In characters: more than the whole buffer may hold in a browser. */
const MAX_LENGTH = 4_000_000;

/** Adds an event of the given size, to see how the buffer copes. */
export class AddEventBufferClickhouseAnalyticsProviderDevConsoleCommand extends InputDevConsoleCommand {
  constructor(
    private readonly options: InputOptions & {
      provider: BufferClickhouseAnalyticsProvider;
      /** If false, the event gets a name that the statistics don't know. */
      isValid: boolean;
    },
  ) {
    super(options);
  }

  protected _onInput(text: string): Promise<void> {
    const { provider, isValid } = this.options;
    const size = this._parseInt(text, 0, MAX_LENGTH);
    const name = isValid ? 'analytics' : 'invalid';
    const data = {
      event_name: 'game_error',
      event_client_timestamp: Date.now(),
      app_version: '0',
      user_level: 1,
      current_scene: 'main',
      current_room_id: 1,
      current_merge_field: 'main',
      is_payer: 0,
      session_number: 1,
      total_game_time: 1,
      is_cheater: 0,
      user_created_at: 1653895274477,
      extra_string_1: 'Test',
      extra_string_2: '',
    };
    const missing = Math.max(0, size - JSON.stringify(provider._createEvent(name, data)).length);
    const random = new Random();
    data.extra_string_2 = Array.from({ length: missing }, () => random.getInteger(0, 9)).join('');
    return provider.logEvent(name, data);
  }
}

export class SetBufferClickhouseAnalyticsProviderApiRouteDevConsoleCommand extends DevConsoleCommand {
  constructor(
    private readonly provider: BufferClickhouseAnalyticsProvider,
    private readonly route: string,
  ) {
    super();
  }

  override async execute(): Promise<void> {
    this.provider._apiRoute = this.route;
  }
}

export class ClearBufferClickhouseAnalyticsProviderDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly provider: BufferClickhouseAnalyticsProvider) {
    super();
  }

  override execute(): Promise<void> {
    return this.provider._clear(0);
  }
}
