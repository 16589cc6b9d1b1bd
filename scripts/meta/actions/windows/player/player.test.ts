import { WindowComponent, type WindowLayoutComponent } from '@quorvane/playrig';
import { director, EditBox, make, Node, system } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { refuse } from '#scripts/common/refuse';
import { RatingWindowLayoutComponent } from '../../../windows/player/RatingWindowLayoutComponent';
import { ResetProgressWindowLayoutComponent } from '../../../windows/player/ResetProgressWindowLayoutComponent';
import { SelectLanguageWindowLayoutComponent } from '../../../windows/player/SelectLanguageWindowLayoutComponent';
import { StudioNameWindowLayoutComponent } from '../../../windows/player/StudioNameWindowLayoutComponent';
import { openWindows } from '../windows.fixture';
import { ShowRatingWindowAction } from './ShowRatingWindowAction';
import { ShowResetProgressWindowAction } from './ShowResetProgressWindowAction';
import { ShowSelectLanguageWindowAction } from './ShowSelectLanguageWindowAction';
import { ShowStudioNameWindowAction } from './ShowStudioNameWindowAction';

vi.mock('#scripts/common/refuse', () => ({ refuse: vi.fn() }));

let screen: ReturnType<typeof openWindows>;
let params: Record<string, unknown>;
const record = {
  getParam: <T>(name: string) => params[name] as T,
  setParam: (name: string, value: unknown) => void Object.assign(params, { [name]: value }),
};
beforeEach(() => {
  params = {};
});
afterEach(() => {
  screen.close();
  vi.restoreAllMocks();
});

const layoutOf = <T extends WindowLayoutComponent>(type: new () => T): T =>
  screen.window.getLayout('content', type)!;

async function openNameWindow(screenManager: object = { isAvailable: () => false }): Promise<void> {
  const content = () => make(StudioNameWindowLayoutComponent, { _nameField: make(EditBox) });
  screen = openWindows({ layouts: { content } });
  const { CALLER_SET_NAME, CALLER_ON_ERROR } = ShowStudioNameWindowAction;
  const options = {
    studioNameKey: 'studioName',
    placeHolderKey: 'officeHouse',
    userStorage: record,
  } as const;
  screen.plays['name'] = ({ studioName }: { studioName: string }) =>
    record.setParam('studioName', studioName);
  await screen.show(
    new ShowStudioNameWindowAction({
      ...screen.options,
      ...options,
      screenManager: screenManager as never,
      caller: screen.callerOf([CALLER_SET_NAME, 'name'], [CALLER_ON_ERROR, 'error']),
      languageHelper: { get: () => 'My Studio' as never },
    }),
  );
}

test.each([
  // A name has 2 to 20 characters besides spaces around it, and no quotation marks.
  ['a', false],
  [' a ', false],
  [' Bo ', true],
  ['The "Nest"', false],
  ['x'.repeat(20), true],
  ['x'.repeat(21), false],
  // An empty field stands for the default name.
  ['', true],
])('the studio name "%s" is accepted: %s', async (name, isGood) => {
  await openNameWindow();
  expect(params['studioName']).toBe('My Studio');
  layoutOf(StudioNameWindowLayoutComponent).setNameFieldValue(name);
  await screen.emit('changeName');
  expect([params['studioName'], screen.isOpen]).toEqual([
    isGood ? name || 'My Studio' : 'My Studio',
    !isGood,
  ]);
});

test('full screen is left for the window, and restored when that is destroyed', async () => {
  let isFull = true;
  const screenManager = {
    isAvailable: () => true,
    isFullScreenWindowMode: async () => isFull,
    toggleFullScreenWindowMode: async () => {
      isFull = !isFull;
    },
  };
  // In a browser, not in an app.
  system.isNative = false;
  await openNameWindow(screenManager);
  expect(isFull).toBe(false);
  screen.window.node.destroy();
  await screen.stage.play(0.1);
  expect(isFull).toBe(true);
});

test('a language is saved once it is loaded; if it can’t be fetched, the former one stays', async () => {
  const seen: unknown[] = [];
  const content = () => make(SelectLanguageWindowLayoutComponent);
  screen = openWindows({ layouts: { content } });
  vi.spyOn(SelectLanguageWindowLayoutComponent.prototype, 'setContent').mockImplementation(({ locales }) =>
    seen.push(...locales.map(({ locale, style }) => `${locale} ${style}`)),
  );
  const loaded: string[] = [];
  // Not every language service has texts to fetch.
  let fetchAhead: (() => Promise<void>) | undefined;
  let fetchFonts = (): Promise<[null, null, null]> => Promise.reject(new Error('No net'));
  const { CALLER_BLOCK_USER_INPUT, CALLER_CLOSE_ALL_WINDOWS } = ShowSelectLanguageWindowAction;
  const blocks: boolean[] = [];
  screen.plays['block'] = ({ block }: { block: boolean }) => blocks.push(block);
  await screen.show(
    new ShowSelectLanguageWindowAction({
      ...screen.options,
      caller: screen.callerOf([CALLER_BLOCK_USER_INPUT, 'block'], [CALLER_CLOSE_ALL_WINDOWS, 'close']),
      languageHelper: {
        availableLanguagesLocales: ['xx', 'en', 'pt', 'de'],
        getLanguage: () => 'en',
        hasLocale: (locale) => locale !== 'xx',
        get fetchAhead() {
          return fetchAhead;
        },
        fetchFonts: () => fetchFonts(),
        setLanguage: async (locale = '') => void loaded.push(locale),
      },
      userStorage: { setLanguage: (locale) => Boolean(Object.assign(params, { language: locale })) },
    }),
  );
  // "pt" is left out, as it only stands for another code.
  expect(seen).toEqual(['en selected', 'de default', 'xx unavailable']);
  await expect(screen.emit('de')).rejects.toThrow('No net');
  expect([params['language'], loaded, blocks]).toEqual([undefined, [], []]);
  expect(refuse).toHaveBeenCalledOnce();
  fetchFonts = async () => [null, null, null];
  await screen.emit('de');
  expect([params['language'], loaded, blocks]).toEqual(['de', ['de'], [true, false]]);
  // The scene starts again in the new language.
  expect(screen.ran.slice(-2)).toEqual(['close', 'sceneManagerChangeScene']);
  expect(screen.optionsOf['sceneManagerChangeScene']).toEqual({ sceneName: director.scene?.name });

  // If the player closes the window before everything has arrived, his language stays.
  fetchAhead = () => screen.windowManager.closeCurrentWindow();
  await screen.emit('en');
  expect([params['language'], loaded, blocks]).toEqual(['de', ['de'], [true, false]]);
});

test.each([
  [3, ['mail']],
  [5, ['store', 'rated']],
  [0, []],
])('%i stars lead to %j, and the window closes', async (starsCount, roads) => {
  const went: string[] = [];
  screen = openWindows({ layouts: { content: () => make(RatingWindowLayoutComponent) } });
  const { CALLER_OPEN_REVIEW_MAIL, RATE } = ShowRatingWindowAction;
  screen.plays['mail'] = () => went.push('mail');
  const callbacks = [{ event: RATE, callback: () => went.push('rated') }];
  await screen.show(
    new ShowRatingWindowAction({
      ...screen.options,
      callbacks,
      userStorage: record,
      caller: screen.callerOf([CALLER_OPEN_REVIEW_MAIL, 'mail']),
      appReviewManager: { runAppReview: () => went.push('store') },
      rateConfig: { stars: { 3: { isOpenMail: true }, 5: { isRunAppReview: true } } },
    }),
  );
  await screen.emit(RatingWindowLayoutComponent.EVENT_RATE_CLICK, { starsCount });
  expect([went, screen.isOpen, params['isAppRated']]).toEqual([roads, false, starsCount === 5 || undefined]);
});

async function openResetWindow(deletion: () => Promise<unknown>) {
  const steps = ['_warning', '_codeCheck', '_restartDialog', '_connectionError'] as const;
  const nodes = Object.fromEntries(steps.map((step) => [step, new Node(step)]));
  const content = () => make(ResetProgressWindowLayoutComponent, nodes);
  screen = openWindows({ layouts: { content } });
  const { CALLER_PAUSE_DIRECTOR } = ShowResetProgressWindowAction;
  await screen.show(
    new ShowResetProgressWindowAction({
      ...screen.options,
      caller: screen.callerOf([CALLER_PAUSE_DIRECTOR, 'pause']),
      userStorage: { delete: deletion },
    }),
  );
  await screen.emit('confirm');
  expect(nodes['_codeCheck']?.active).toBe(true);
  await screen.emit('reset');
  return steps.filter((step) => nodes[step]?.active);
}

test('after a deletion the game is paused with a last message; after a failed one it goes on', async () => {
  expect(await openResetWindow(async () => {})).toEqual(['_restartDialog']);
  expect(screen.ran).toEqual(['pause']);
  screen.close();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(await openResetWindow(() => Promise.reject(new Error('No net')))).toEqual(['_connectionError']);
  expect(screen.ran).toEqual([]);
  await screen.emit(WindowComponent.EVENT_CLOSE);
  expect(screen.isOpen).toBe(false);
});
