import { Random } from '@quorvane/corebits';
import {
  ComponentFactory,
  DailyEntityEmitCounterComponent,
  EmitValidator,
  LockComponent,
  type Options,
  TutorialComponent,
} from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import { HMEntityFactory } from '../entities/HMEntityFactory';
import { openPlayer } from '../player.fixture';
import { BubbleAdEmitCounterStrategy } from './BubbleAdEmitCounterStrategy';
import { BubbleAdEntityCreateHandler } from './BubbleAdEntityCreateHandler';
import { BubbleEmitValidator } from './BubbleEmitValidator';
import { EntitiesEmitValidator } from './EntitiesEmitValidator';
import { ExperienceEmitValidator } from './ExperienceEmitValidator';
import { TutorialActiveEmitValidator } from './TutorialActiveEmitValidator';

const TRIGGER = 'emitOnMerge';

/** An oven that gives cups made with these options. */
const oven = (options: Options = {}) => {
  const components = { [TRIGGER]: { entities: { cup: { options } } } };
  return boardFrom('oven', { entities: { oven: { components } }, world: { tutorial: {} } });
};
const isAllowed = (validator: EmitValidator, board = oven(), trigger = TRIGGER) =>
  validator.validateEmit(board.at(0, 0), trigger).code === EmitValidator.VALIDATE_SUCCESS;

test('only known items are emitted', () => {
  expect(isAllowed(new EntitiesEmitValidator({ entities: { cup: {} } }))).toBe(true);
  expect(isAllowed(new EntitiesEmitValidator({ entities: { pot: {} } }))).toBe(false);
  // The oven has no items for taps, so none of them is unknown.
  expect(isAllowed(new EntitiesEmitValidator(), oven(), 'emitOnTap')).toBe(true);
});

test('merges give experience items once the lock of the studio is removed', async () => {
  const { userStorage } = await openPlayer();
  const validator = new ExperienceEmitValidator();
  expect(isAllowed(validator)).toBe(false);
  const room = userStorage.addRoom(config.meta.rooms.officeStudio);
  expect(isAllowed(validator)).toBe(false);
  room['lockRemoved'] = true;
  expect(isAllowed(validator)).toBe(true);
});

test('no random items are emitted during a tutorial', () => {
  const board = oven();
  const validator = new TutorialActiveEmitValidator(board);
  expect(isAllowed(validator, board)).toBe(false);
  board.world.getComponent(TutorialComponent.KEY)!.isComplete = true;
  expect(isAllowed(validator, board)).toBe(true);
});

test('beginners get no bubbles', async () => {
  const { userStorage } = await openPlayer({ resources: { [config.general.resources.experienceLevel]: 3 } });
  const mergeGameManager = { getCurrentGameParams: () => ({ minLevelForEnableBubbles: 4 }) };
  const validator = new BubbleEmitValidator({ mergeGameManager: mergeGameManager as never });
  const bubbles = oven({ bubble: { expiredTimeout: 1 } });
  expect([isAllowed(validator), isAllowed(validator, bubbles)]).toEqual([true, false]);
  userStorage.setResource(config.general.resources.experienceLevel, 4);
  expect(isAllowed(validator, bubbles)).toBe(true);
});

test('some bubbles can be opened by an ad, if one is ready and the daily limit allows it', () => {
  const board = boardFrom('.', {
    world: { dailyEntityEmitCounter: { counters: { bubbleAd: { limit: 1 } } } },
  });
  const random = new Random();
  const ads = { isReady: true, hasAd: () => ads.isReady };
  const handler = new BubbleAdEntityCreateHandler({ world: board.world, random, adService: ads });
  const kindAt = (draw: number) => {
    random.getInteger = () => draw;
    const bubbleAd = { overrideProbability: 30, overrideType: 'ad-cup' };
    const options: Options = { bubble: {}, bubbleAd };
    handler.handle('cup', options);
    return Object.keys(options).join();
  };
  const counting = new BubbleAdEmitCounterStrategy(board.world);
  const locked = (type: string) => {
    // Only the lock counts, not the type.
    const entity = board.entitySystem.createEntity('cell');
    entity.addComponent(LockComponent.KEY, new LockComponent({ type }));
    return entity;
  };
  counting.countEntity(locked('bubble'));
  expect([kindAt(29), kindAt(30)]).toEqual(['bubbleAd,overrideType', 'bubble']);
  ads.isReady = false;
  expect(kindAt(0)).toBe('bubble');
  ads.isReady = true;
  counting.countEntity(locked('bubbleAd'));
  expect(kindAt(0)).toBe('bubble');
  board.world.getComponent(DailyEntityEmitCounterComponent.KEY)!.resetCounters();
  expect(kindAt(0)).toBe('bubbleAd,overrideType');
});

test('an item of `overrideType` is made instead of the requested one', () => {
  const factory = new HMEntityFactory(new ComponentFactory(), {}, { cup: {}, 'ad-cup': { layer: 6 } });
  expect(factory.create('cup', { overrideType: 'ad-cup' })).toMatchObject({ type: 'ad-cup', layer: 6 });
  expect(factory.create('cup', { overrideType: '' }).type).toBe('cup');
  expect(() => factory.create('cup', { overrideType: 'pot' })).toThrow("Can't create Entity by type: pot");
});
