import type { Random } from '@quorvane/corebits';
import type { AdService } from '@quorvane/hostlink';
import {
  DailyEntityEmitCounterComponent,
  EntityCreateHandler,
  type Options,
  type World,
} from '@quorvane/tesselix/engine';

/** The option `bubbleAd` of an item that is created in a bubble. */
interface BubbleAdOptions {
  /** Chance in percent that the bubble is one that an ad opens. */
  overrideProbability: number;
  /** Type of the item to create instead. */
  overrideType: string;
}

export interface BubbleAdEntityCreateHandlerOptions {
  world: World;
  random: Random;
  adService: Pick<AdService, 'hasAd'>;
}

/** Turns some bubbles into ones that are opened by watching an advertisement. */
export class BubbleAdEntityCreateHandler extends EntityCreateHandler {
  static readonly MIN_RANDOM_INTEGER = 0;
  static readonly MAX_RANDOM_INTEGER = 100;

  private readonly _world: World;
  private readonly _random: Random;
  private readonly _adService: Pick<AdService, 'hasAd'>;

  constructor({ world, random, adService }: BubbleAdEntityCreateHandlerOptions) {
    super();
    this._world = world;
    this._random = random;
    this._adService = adService;
  }

  /** An item in a bubble keeps only one of the options `bubble` and `bubbleAd`: its kind of bubble. */
  override handle(_type: string, options: Options): void {
    if (!options['bubble']) return;
    const ad = options['bubbleAd'] as BubbleAdOptions | undefined;
    const { MIN_RANDOM_INTEGER, MAX_RANDOM_INTEGER } = BubbleAdEntityCreateHandler;
    const draw = this._random.getInteger(MIN_RANDOM_INTEGER, MAX_RANDOM_INTEGER);
    if (ad && draw < ad.overrideProbability && this._adService.hasAd() && this._isAllowedToday()) {
      options['overrideType'] = ad.overrideType;
      delete options['bubble'];
    } else {
      delete options['bubbleAd'];
    }
  }

  private _isAllowedToday(): boolean {
    const counter = this._world.getEnabledComponent(DailyEntityEmitCounterComponent.KEY);
    return counter !== null && !counter.isEntityLimitReached('bubbleAd');
  }
}
