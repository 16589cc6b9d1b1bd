import { DI, NodeGetter, ObjectFactory } from '@quorvane/corebits';
import { BackdropManager } from '@quorvane/playrig';
import {
  PrefabFactory,
  RewardAnimationCreator,
  RewardSpillCollectAnimationCreator,
} from '@quorvane/tesselix/view';
import { AnimationManager } from '#scripts/animations/AnimationManager';
import { ShowAnimationHM, ShowWithBounceAnimation } from '#scripts/animations/appearing';
import { RewardAnimationHandler } from '#scripts/common/rewards/RewardAnimationHandler';
import {
  CompositeRewardTargetAnimationFactory,
  DefaultRewardTargetAnimationFactory,
  ResourceRewardTargetAnimationFactory,
} from '#scripts/common/rewards/RewardTargetAnimationFactory';
import { RewardMergeGameKeyResolver, RewardTargetResolver } from '#scripts/common/rewards/rewardTargets';
import { Animations } from '#scripts/configs/constants/Animations';
import { languages } from '#scripts/configs/general/languages';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { EffectName } from '#scripts/configs/general/sounds';
import { EventGameGetter } from '#scripts/getters/EventGameGetter';
import { SceneComponentResolver } from '#scripts/getters/sceneGetters';
import { I18nAdapter } from '#scripts/i18n/I18nAdapter';
import { TopNodeLayoutManager } from '#scripts/window-manager/TopNodeLayoutManager';
import { WindowsActionsTracker } from '#scripts/window-manager/WindowsActionsTracker';
import { SequenceActionWithArguments } from './helpers/SequenceActionWithArguments';
import { BackdropLoaderComponent } from './loaders/BackdropLoaderComponent';
import { RewardNodeGenerator } from './RewardNodeGenerator';

const { money, crystal, energy, eventEnergy, experiencePoint, snowflake, mergeItem } = resourcesEnum;

const COLLECT_SOUNDS: Readonly<Record<number, EffectName>> = {
  [crystal]: 'earnCrystal',
  [money]: 'earnMoney',
  [snowflake]: 'earnMoney',
  [energy]: 'earnEnergy',
  [eventEnergy]: 'earnEnergy',
  [experiencePoint]: 'earnExperience',
};

const rewardTargets = () => DI.instance(RewardTargetResolver, DI.cfg('metaHelper'));

/** Animations for all scenes. `AnimationsDIConfig` combines them with those of single features. */
export const viewKitAnimations = {
  [Animations.Show]: DI.instance(ShowAnimationHM),
  [Animations.ShowWithBounce]: DI.instance(ShowWithBounceAnimation),
};

/**
 * A part of `BaseDIConfig`. Some of the services that it refers to are in other parts of the DI container. In
 * the game, later tables replace `AnimationFactory`, `AnimationManager` and `WindowsActionsTracker`.
 */
export const ViewKitDIConfig = {
  I18N: DI.instance(I18nAdapter),
  SequenceActionWithArguments: DI.instance(SequenceActionWithArguments, {
    actionManager: DI.cfg('ActionManager'),
    di: DI.self(),
  }),
  AnimationFactory: DI.singleton(ObjectFactory, DI.self(), DI.raw(viewKitAnimations)),
  AnimationManager: DI.singleton(AnimationManager, DI.cfg('AnimationFactory')),
  EventGameGetter: DI.instance(EventGameGetter, { di: DI.self() }),
  BackdropLoaderComponentResolver: DI.singleton(SceneComponentResolver, DI.raw(BackdropLoaderComponent)),
  TopNodeLayoutManager: DI.singleton(TopNodeLayoutManager),
  TopLayoutBackdropManager: DI.singleton(BackdropManager),
  WindowsActionsTracker: DI.singleton(WindowsActionsTracker, {
    windowManager: DI.cfg('WindowManager'),
    actionManager: DI.cfg('ActionManager'),
  }),
  LogoConfig: DI.value({
    bundle: 'resources',
    prefabs: { en: 'prefabs/logo/en', ru: 'prefabs/logo/ru', fa: 'prefabs/logo/fa' },
    defaultPrefab: languages.defaultLanguageLocale,
  }),
  MergeGameKeyResolver: DI.singleton(RewardMergeGameKeyResolver, {
    mergeGameManager: DI.cfg('MergeGameManager'),
    mergeHelper: DI.cfg('mergeHelper'),
  }),
  RewardSpillCollectAnimationCreator: DI.singleton(RewardSpillCollectAnimationCreator, {
    rewardGenerator: DI.instance(RewardNodeGenerator, {
      parentNodeGetter: DI.instance(NodeGetter, 'Canvas'),
      prefabFactory: DI.instance(
        PrefabFactory,
        { item: 'resources/merge/prefabs/collectableItems' },
        { defaultPrefab: 'item' },
      ),
      collectSounds: COLLECT_SOUNDS,
      mergeItemId: mergeItem,
      mergeHelper: DI.cfg('mergeHelper'),
    }),
    targetResolver: rewardTargets(),
    animationCreator: DI.instance(RewardAnimationCreator, {
      scaleMiddle: 1.2,
      slideAppearance: true,
      rotation: { from: -30, to: 20 },
    }),
    handler: DI.instance(RewardAnimationHandler, {
      targetResolver: rewardTargets(),
      targetAnimationFactory: DI.instance(CompositeRewardTargetAnimationFactory, [
        DI.instance(ResourceRewardTargetAnimationFactory),
        DI.instance(DefaultRewardTargetAnimationFactory),
      ]),
    }),
    interval: 0.1,
    rangeFactor: 30,
    async: true,
  }),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    BackdropLoaderComponentResolver: SceneComponentResolver<BackdropLoaderComponent>;
    I18N: I18nAdapter;
    LogoConfig: object;
    MergeGameKeyResolver: RewardMergeGameKeyResolver;
    TopNodeLayoutManager: TopNodeLayoutManager;
  }
}
