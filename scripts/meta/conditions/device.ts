// Conditions on the device, the store and the remote settings.

import {
  type AdService,
  type DeviceInfo,
  type IRemoteConfig,
  isPlayedOnPC,
  nativeBridge,
} from '@quorvane/hostlink';
import { system } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';
import type { RemoteConfigStorage } from '#scripts/remote-config/RemoteConfigStorage';
import { DebugMetaData } from './DebugMetaData';
import { ConditionWithOptions, MetaCondition } from './MetaCondition';

/** The game comes from one of these stores or portals. */
export class CurrentAppPlatformCondition extends MetaCondition {
  private readonly appPlatforms: readonly string[];

  constructor({ appPlatforms = [] }: { appPlatforms?: readonly string[] } = {}) {
    super();
    this.appPlatforms = appPlatforms;
  }

  override check(): boolean {
    const { appPlatforms } = this;
    const { currentAppPlatform } = config;
    const result = appPlatforms.includes(currentAppPlatform);
    if (this.debug) {
      this._emitDebugMetaData(
        new DebugMetaData({
          name: 'CurrentAppPlatformCondition',
          description: 'Check that current platform in require list',
          paramsRequired: appPlatforms,
          paramsReceived: currentAppPlatform,
          result,
        }),
      );
    }
    return result;
  }
}

export class IsMobileCondition extends MetaCondition {
  constructor(private readonly isMobile: boolean) {
    super();
  }

  override check(): boolean {
    return system.isMobile === this.isMobile;
  }
}

/** The phone's version of the game runs on a PC. Not used yet. */
export class HPEAvailableCondition extends MetaCondition {
  constructor(private readonly deviceInfo: DeviceInfo) {
    super();
  }

  override check(): boolean {
    return isPlayedOnPC(this.deviceInfo);
  }
}

interface IsAdServiceAvailableOptions {
  adService: Pick<AdService, 'isAvailable'>;
}

export class IsAdServiceAvailableCondition extends ConditionWithOptions<IsAdServiceAvailableOptions> {
  override check(): boolean {
    return this.options.adService.isAvailable();
  }
}

/**
 * The phone's permission for tracking has one of these statuses. This isn't a `MetaCondition`, as `check` has
 * to wait for the phone. Not used yet.
 */
export class AppTrackingCondition {
  constructor(private readonly statuses: readonly (number | string)[]) {}

  async check(): Promise<boolean> {
    const { status } = await nativeBridge.Device.getAppTrackingStatus();
    return this.statuses.includes(status);
  }
}

const GETTERS = {
  string: 'getString',
  integer: 'getInteger',
  double: 'getDouble',
  boolean: 'getBoolean',
} as const;

type Getter = (typeof GETTERS)[keyof typeof GETTERS];

interface RemoteConfigOptions {
  remoteConfig: Pick<IRemoteConfig, Getter>;
  key: string;
  valueType: keyof typeof GETTERS;
  valueEqual: unknown;
}

/** A remote value equals the expected one. The value that was fetched last counts. Not used yet. */
export class RemoteConfigCondition extends ConditionWithOptions<RemoteConfigOptions> {
  private value: unknown;

  override check(): boolean {
    // Before the first answer the value is unknown, so it doesn't even match an expected `undefined`.
    return this.value !== undefined && this.value === this.options.valueEqual;
  }

  override async update(): Promise<void> {
    const { remoteConfig, key, valueType } = this.options;
    // A plain text, not an `Error`, for callers to compare.
    if (!Object.hasOwn(GETTERS, valueType)) throw 'invalid remote config value type';
    const answer = await remoteConfig[GETTERS[valueType]](key);
    if (answer) this.value = answer.value;
  }
}

interface RemoteConfigStorageOptions {
  remoteConfigStorage: Pick<RemoteConfigStorage, 'getConfig'>;
  key: string;
  /** The expected value; `true` if omitted. */
  value?: unknown;
}

/** A remote value that was fetched at the start equals the expected one. Not used yet. */
export class RemoteConfigStorageCondition extends ConditionWithOptions<RemoteConfigStorageOptions> {
  override check(): boolean {
    const { remoteConfigStorage, key, value = true } = this.options;
    return remoteConfigStorage.getConfig()[key] === value;
  }
}

/** The text isn't empty. Some, like the address of the terms of service, are left to the game's owner. */
export class HasTextCondition extends ConditionWithOptions<{
  languageHelper: Pick<LanguageHelper, 'get'>;
  key: string;
}> {
  override check(): boolean {
    const { languageHelper, key } = this.options;
    return languageHelper.get(key, '') !== '';
  }
}
