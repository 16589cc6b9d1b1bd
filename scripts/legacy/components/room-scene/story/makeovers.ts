import type { Node } from '@quorvane/stage';
import { DelayAnimation } from '#scripts/animations/sequences';
import { FadeInAnimation, FadeOutAnimation } from '#scripts/animations/simpleMotions';
import { blockInput } from '#scripts/common/ask';
import { firstAnswer, pauseWith } from '#scripts/common/waits';
import { config } from '#scripts/configs/config';
import { MakeoverEvents } from '../rooms/MakeoverEvents';
import type { StoryScene, StoryStage } from './StoryTask';

/** Seconds. */
const LAYER_FADE = 0.25;
const MASK_ON = 1.75;
const MASK_OFF = 2.5;
const EFFECT_TIMEOUT = 15;

/** A layer of the person's picture: something to wear, or a state of the skin or hair. */
type LayerKey = keyof typeof config.meta.items;

const layerOf = ({ itemsManager }: StoryStage, key: LayerKey): Node | null =>
  (itemsManager?.getItemInRoomByConfigId(Number(config.meta.items[key])) || undefined)?.node ?? null;

function fadeIn(stage: StoryStage, key: LayerKey, duration = LAYER_FADE): Promise<void> {
  const targetNode = layerOf(stage, key);
  if (!targetNode) return Promise.resolve();
  targetNode.opacity = 0;
  targetNode.active = true;
  return new FadeInAnimation({ targetNode, duration }).run();
}

function fadeOut(
  stage: StoryStage,
  key: LayerKey,
  duration = LAYER_FADE,
  toggleActive = true,
): Promise<void> {
  return new FadeOutAnimation({ targetNode: layerOf(stage, key), duration, toggleActive }).run();
}

/** Plays the effect for one of the `MakeoverEvents`. Resolves at its end. */
const effect = (waiter: StoryStage, event: string): Promise<void> =>
  firstAnswer({ waiter, event, limit: EFFECT_TIMEOUT, question: (done) => [done] });

/** Creates a scene that the player only watches. */
const watched =
  (scene: (stage: StoryStage) => Promise<unknown>): StoryScene =>
  async (_task, stage) => {
    blockInput(true);
    try {
      await scene(stage);
    } finally {
      blockInput(false);
    }
  };

const takeShower = (before: readonly LayerKey[], after: readonly LayerKey[], pauseSeconds = 0): StoryScene =>
  watched(async (stage) => {
    await Promise.all(before.map((key) => fadeOut(stage, key)));
    if (pauseSeconds) await pauseWith(stage, pauseSeconds);
    await effect(stage, MakeoverEvents.RUN_SHOWER);
    for (const key of after) void fadeIn(stage, key);
    await pauseWith(stage, LAYER_FADE);
  });

const applyMask = (mask: LayerKey, blemishes: LayerKey): StoryScene =>
  watched((stage) => {
    void fadeIn(stage, mask, MASK_ON).then(() => {
      const node = layerOf(stage, blemishes);
      if (node) node.active = false;
    });
    return effect(stage, MakeoverEvents.APPLY_MASK);
  });

const washOffMask = (mask: LayerKey): StoryScene =>
  watched((stage) => {
    // `false`: the mask is invisible afterwards, but stays active.
    void fadeOut(stage, mask, MASK_OFF, false);
    return effect(stage, MakeoverEvents.WASH_OFF_MASK);
  });

const applyPerfume = watched((stage) => effect(stage, MakeoverEvents.APPLY_PERFUME));

export const makeovers = {
  startMakeover1TakeShower: takeShower(
    ['Makeover_Dirty_1'],
    ['Makeover_Body_1', 'Makeover_Acne_1', 'Makeover_HeadTowel_1', 'Makeover_Towel_1', 'Makeover_Makeup_0'],
  ),
  startMakeover1ApplyMask: applyMask('Makeover_Mask_1', 'Makeover_Acne_1'),
  startMakeover1WashOffMask: washOffMask('Makeover_Mask_1'),
  startMakeover1ApplyPerfume: applyPerfume,
  startMakeover2RemoveCurles: watched(async (stage) => {
    void fadeOut(stage, 'Makeover2_Hair_Curlers');
    await fadeIn(stage, 'Makeover2_Hair_Dirty');
    await new DelayAnimation({ targetNode: stage.node, duration: LAYER_FADE }).run();
  }),
  startMakeover2TakeShower: takeShower(
    ['Makeover2_Body', 'Makeover2_Hair_Dirty', 'Makeover2_Makeup_Dirty', 'Makeover2_Underwear_Dirty'],
    ['Makeover2_Body', 'Makeover2_Towel', 'Makeover2_HeadTowel', 'Makeover2_Acne', 'Makeover2_Makeup_0'],
    0.05,
  ),
  startMakeover2ApplyMask: applyMask('Makeover2_Mask', 'Makeover2_Acne'),
  startMakeover2WashOffMask: washOffMask('Makeover2_Mask'),
  startMakeover2ApplyPerfume: applyPerfume,
} satisfies Record<string, StoryScene>;
