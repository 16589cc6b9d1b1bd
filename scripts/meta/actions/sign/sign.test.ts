import { EventEmitter } from '@quorvane/corebits';
import { CrazyGamesAuthProvider } from '@quorvane/hostlink';
import { storage } from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { createTestScene } from '../../components/helpers/kit.fixture';
import { VisibleComponent } from '../../components/interface/VisibleComponent';
import { watchActions } from '../actions.fixture';
import { CheckConfirmationAction } from '../confirmation/CheckConfirmationAction';
import { FixateConfirmationAction } from '../confirmation/FixateConfirmationAction';
import { WaitConfirmationAction } from '../confirmation/WaitConfirmationAction';
import { CrazyGamesSubscribeAuthListenerAction } from './CrazyGamesSubscribeAuthListenerAction';
import {
  SignInFirstProviderAction,
  SignInSelectedProviderAction,
  SignOutAction,
  SignUpAction,
} from './SignAction';

const SLOTS = ['beginSignIn', 'endSignIn', 'success', 'fail'];

let actions: ReturnType<typeof watchActions>;
let providers: string[];
let isRefused: boolean;

const authService = {
  getAvailableProviders: () => providers,
  signIn: async (type: string) => {
    actions.ran.push(`in with ${type}`);
    if (isRefused) throw new Error('refused');
    return {} as never;
  },
  signUp: async () => [],
  signOut: () => Promise.reject(new Error('offline')),
};

beforeEach(() => {
  vi.useFakeTimers();
  actions = watchActions();
  [providers, isRefused] = [['device', 'google'], false];
});
afterEach(() => void vi.useRealTimers());

describe('signing in', () => {
  const first = async (): Promise<string[]> => {
    const run = new SignInFirstProviderAction({
      authService,
      // Stands for the default, a second.
      delayBeforeSignIn: 0,
      caller: actions.callerOf(...SLOTS),
    }).run();
    await vi.advanceTimersByTimeAsync(999);
    expect(actions.ran).toEqual([]);
    await vi.advanceTimersByTimeAsync(1);
    await run;
    return actions.ran;
  };

  test('happens after a second, with the first provider', async () => {
    expect(await first()).toEqual(['beginSignIn', 'in with device', 'endSignIn', 'success']);
  });

  test('fails when it is refused', async () => {
    isRefused = true;
    expect(await first()).toEqual(['beginSignIn', 'in with device', 'endSignIn', 'fail']);
  });

  test('fails without a provider', async () => {
    providers = [];
    expect(await first()).toEqual(['fail']);
  });

  test('by a button hides the buttons afterwards, and without buttons fails after a second', async () => {
    const log: string[] = [];
    const buttons = {
      init: () => log.push('init'),
      show: async () => log.push('show'),
      hide: async () => log.push('hide'),
      waitSelectProvider: async () => 'google',
    };
    const choose = (resolve: () => typeof buttons) =>
      new SignInSelectedProviderAction({
        authService,
        componentResolver: { resolve } as never,
        caller: actions.callerOf(...SLOTS),
      }).run();
    await choose(() => buttons);
    isRefused = true;
    await choose(() => buttons);
    expect(log).toEqual(['init', 'show', 'hide', 'init', 'show', 'hide']);
    expect(actions.ran.filter((step) => step.startsWith('in'))).toEqual(['in with google', 'in with google']);

    // The configuration tries again after each failure, so even this one must come after a pause.
    actions.ran.length = 0;
    const lost = choose(() => {
      throw new Error('Not found component');
    });
    await vi.advanceTimersByTimeAsync(900);
    expect(actions.ran).toEqual([]);
    await vi.advanceTimersByTimeAsync(100);
    await lost;
    expect(actions.ran).toEqual(['fail']);
  });

  test('signing up and signing out report their result', async () => {
    await new SignUpAction({ authService, caller: actions.callerOf(...SLOTS) }).run();
    await new SignOutAction({ authService, caller: actions.callerOf(...SLOTS) }).run();
    await new SignOutAction({ authService }).run();
    expect(actions.ran).toEqual(['success', 'fail']);
  });

  test('the game connects again when the portal reports another player', async () => {
    const events = new EventEmitter();
    const caller = actions.callerOf([CrazyGamesSubscribeAuthListenerAction.EVENT_LOGIN_CHANGED, 'connect']);
    const options = { crazyGamesAuthProvider: { events }, authType: 'crazy', caller };
    await new CrazyGamesSubscribeAuthListenerAction(options).run();
    expect(actions.ran).toEqual([]);
    await events.emit(CrazyGamesAuthProvider.EVENT_LOGIN_USER_CHANGED);
    expect(actions.optionsOf['connect']).toMatchObject({ authType: 'crazy' });
  });
});

describe('the agreement of the player', () => {
  /** A panel with two buttons. */
  class Panel extends VisibleComponent {
    readonly answers = new EventEmitter();
    subscribeOnAccept = (handler: () => void, owner: object) => this.answers.on('accept', handler, owner);
    subscribeOnDecline = (handler: () => void, owner: object) => this.answers.on('close', handler, owner);
    unsubscribeOnAccept = (handler: () => void, owner: object) =>
      this.answers.remove('accept', handler, owner);
    unsubscribeOnDecline = (handler: () => void, owner: object) =>
      this.answers.remove('close', handler, owner);
  }
  let kit: ReturnType<typeof createTestScene>;
  let panel: Panel;
  beforeEach(() => {
    storage.clear();
    // The record isn't loaded yet, so that consents are kept only on the device.
    kit = createTestScene({ userStorage: { inited: false } });
    panel = kit.add(new Panel());
  });
  afterEach(() => kit.close());

  const check = () =>
    new CheckConfirmationAction({
      confirmTargetKey: 'terms',
      caller: actions.callerOf('isConfirmed', 'isNotConfirmed'),
    }).run();
  const ask = (confirmTargetKey?: string) =>
    new WaitConfirmationAction({
      confirmTargetKey,
      componentResolver: { resolve: () => panel },
      caller: actions.callerOf('accept', 'decline'),
    }).run();

  test('is saved, and only the first answer counts', async () => {
    await check();
    const asking = ask('terms');
    void panel.answers.emit('accept');
    void panel.answers.emit('accept');
    void panel.answers.emit('close');
    await asking;
    await check();
    expect(actions.ran).toEqual(['isNotConfirmed', 'accept', 'isConfirmed']);
    expect(panel.isVisible).toBe(false);
  });

  test('is not saved when it is refused, or when no key says what it is about', async () => {
    const refused = ask('terms');
    void panel.answers.emit('close');
    await refused;
    const withoutKey = ask();
    void panel.answers.emit('accept');
    await withoutKey;
    await new FixateConfirmationAction({}).run();
    await check();
    expect(actions.ran).toEqual(['decline', 'accept', 'isNotConfirmed']);
    await new FixateConfirmationAction({ confirmTargetKey: 'terms' }).run();
    await check();
    expect(actions.ran.at(-1)).toBe('isConfirmed');
  });

  test('is no longer waited for when the scene has gone', async () => {
    const asking = ask('terms');
    panel.node.destroy();
    await asking;
    expect(actions.ran).toEqual([]);
  });
});
