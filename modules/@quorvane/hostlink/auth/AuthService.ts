import { EventEmitter } from '@quorvane/corebits';
import { BaseAuthHandler } from './AuthHandler';
import type { AuthPayload } from './AuthPayload';
import { AuthProvider } from './AuthProvider';
import { type AuthStorage, MemoryAuthStorage } from './AuthStorage';

interface Options {
  providers: readonly AuthProvider[];
  storage?: AuthStorage;
  handler?: BaseAuthHandler;
}

export class NoAuthorizedProvidersError extends Error {
  override readonly name = 'NoAuthorizedProvidersError';

  constructor(message = 'No authorized providers') {
    super(message);
  }
}

/** Signs the player in and out, and holds the current sign-ins: one account of each type. */
export class AuthService extends EventEmitter {
  // An operation emits its BEGIN event, then SUCCESS or FAIL, and finally END. Their arguments are:

  // All four: the provider's type.
  static readonly EVENT_INIT_PROVIDER_BEGIN = 'initProviderBegin';
  static readonly EVENT_INIT_PROVIDER_SUCCESS = 'initProviderSuccess';
  static readonly EVENT_INIT_PROVIDER_FAIL = 'initProviderFail';
  static readonly EVENT_INIT_PROVIDER_END = 'initProviderEnd';
  // SUCCESS: all current sign-ins. FAIL: the error.
  static readonly EVENT_SIGN_UP_BEGIN = 'signUpBegin';
  static readonly EVENT_SIGN_UP_SUCCESS = 'signUpSuccess';
  static readonly EVENT_SIGN_UP_FAIL = 'signUpFail';
  static readonly EVENT_SIGN_UP_END = 'signUpEnd';
  // BEGIN and END: the type. SUCCESS: the type and the sign-in. FAIL: the error.
  static readonly EVENT_SIGN_IN_BEGIN = 'signInBegin';
  static readonly EVENT_SIGN_IN_SUCCESS = 'signInSuccess';
  static readonly EVENT_SIGN_IN_FAIL = 'signInFail';
  static readonly EVENT_SIGN_IN_END = 'signInEnd';
  // SUCCESS: the types that were signed out. FAIL: the error.
  static readonly EVENT_SIGN_OUT_BEGIN = 'signOutBegin';
  static readonly EVENT_SIGN_OUT_SUCCESS = 'signOutSuccess';
  static readonly EVENT_SIGN_OUT_FAIL = 'signOutFail';
  static readonly EVENT_SIGN_OUT_END = 'signOutEnd';
  /** Another user has signed in at an outside service. The provider's type, and what it has reported. */
  static readonly EVENT_AUTH_STATUS_UPDATE = 'authStatusUpdate';

  private readonly providers: readonly AuthProvider[];
  private readonly storage: AuthStorage;
  private readonly handler: BaseAuthHandler;
  private readonly availableTypes: string[] = [];
  /** Types whose last start has failed. */
  private readonly failedTypes = new Set<string>();
  /** By their own type, which can differ from their provider's. */
  private readonly authorizations = new Map<string, AuthPayload>();

  constructor({ providers, storage = new MemoryAuthStorage(), handler = new BaseAuthHandler() }: Options) {
    super();
    this.providers = providers;
    this.storage = storage;
    this.handler = handler;
  }

  /** Starts all providers. Those that can't start are missing from `getAvailableProviders`. */
  async init(): Promise<void> {
    await Promise.all(this.providers.map((provider) => this.start(provider)));
  }

  getAvailableProviders(): string[] {
    return this.providers.map((one) => one.getType()).filter((type) => this.availableTypes.includes(type));
  }

  /** Whether the provider's last start has failed. Until its first one has ended, it hasn't. */
  hasFailed(type: string): boolean {
    return this.failedTypes.has(type);
  }

  getAuthorization(type: string): AuthPayload | undefined {
    return this.authorizations.get(type);
  }

  getAuthorizations(): AuthPayload[] {
    return [...this.authorizations.values()];
  }

  async signIn(type: string): Promise<AuthPayload> {
    await this.emit(AuthService.EVENT_SIGN_IN_BEGIN, type);
    try {
      const authorization = await this.authorize(type);
      await this.storage.addAuthorizedProvider(authorization.type);
      await this.handler.onSignIn(this.getAuthorizations());
      await this.emit(AuthService.EVENT_SIGN_IN_SUCCESS, type, authorization);
      return authorization;
    } catch (error) {
      console.error('sign in', type, error);
      await this.emit(AuthService.EVENT_SIGN_IN_FAIL, error);
      throw error;
    } finally {
      await this.emit(AuthService.EVENT_SIGN_IN_END, type);
    }
  }

  /** Signs in with every type in the storage. One success is enough. */
  async signUp(): Promise<AuthPayload[]> {
    await this.emit(AuthService.EVENT_SIGN_UP_BEGIN);
    try {
      for (const type of await this.storage.getAuthorizedProviders()) await this.tryAuthorize(type);
      const authorizations = this.getAuthorizations();
      if (!authorizations.length) throw new NoAuthorizedProvidersError();
      await this.handler.onSignIn(authorizations);
      await this.emit(AuthService.EVENT_SIGN_UP_SUCCESS, authorizations);
      return authorizations;
    } catch (error) {
      await this.failSignUp(error);
      throw error;
    } finally {
      await this.emit(AuthService.EVENT_SIGN_UP_END);
    }
  }

  /**
   * Signs out of one type or of all. A provider that fails counts as signed out. Other errors aren't thrown,
   * but reported by `EVENT_SIGN_OUT_FAIL`.
   */
  async signOut(type?: string): Promise<void> {
    await this.emit(AuthService.EVENT_SIGN_OUT_BEGIN);
    try {
      const types = type ? [type] : await this.storage.getAuthorizedProviders();
      for (const one of types) await this.forget(one);
      await this.handler.onSignOut(types);
      await this.emit(AuthService.EVENT_SIGN_OUT_SUCCESS, types);
    } catch (error) {
      await this.emit(AuthService.EVENT_SIGN_OUT_FAIL, error);
    } finally {
      await this.emit(AuthService.EVENT_SIGN_OUT_END);
    }
  }

  private async start(provider: AuthProvider): Promise<void> {
    const type = provider.getType();
    if (this.availableTypes.includes(type)) return;
    this.failedTypes.delete(type);
    try {
      await this.emit(AuthService.EVENT_INIT_PROVIDER_BEGIN, type);
      await provider.init();
      provider.events.on(AuthProvider.EVENT_AUTH_STATUS_UPDATE, (...args) =>
        this.emit(AuthService.EVENT_AUTH_STATUS_UPDATE, type, ...args),
      );
      this.availableTypes.push(type);
      await this.emit(AuthService.EVENT_INIT_PROVIDER_SUCCESS, type);
    } catch (error) {
      console.error('init', type, error);
      this.failedTypes.add(type);
      await this.emit(AuthService.EVENT_INIT_PROVIDER_FAIL, type);
    } finally {
      await this.emit(AuthService.EVENT_INIT_PROVIDER_END, type);
    }
  }

  private findProvider(type: string): AuthProvider {
    const provider = this.providers.find((one) => one.getType() === type);
    if (!provider) throw new ReferenceError(type);
    return provider;
  }

  private async authorize(type: string): Promise<AuthPayload> {
    const authorization = await this.findProvider(type).signIn();
    this.authorizations.set(authorization.type, authorization);
    return authorization;
  }

  private async tryAuthorize(type: string): Promise<void> {
    try {
      await this.authorize(type);
    } catch (error) {
      console.warn('sign up', type, error);
    }
  }

  /** Emits the event even if the handler fails. */
  private async failSignUp(error: unknown): Promise<void> {
    try {
      await this.handler.onSignUpFail();
    } finally {
      await this.emit(AuthService.EVENT_SIGN_UP_FAIL, error);
    }
  }

  private async forget(type: string): Promise<void> {
    try {
      await this.findProvider(type).signOut();
    } catch (error) {
      console.error('sign out', type, error);
    }
    this.authorizations.delete(type);
    await this.storage.removeAuthorizedProvider(type);
  }
}
