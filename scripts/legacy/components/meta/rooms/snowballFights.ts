import type { EffectName } from '#scripts/configs/general/sounds';
import type { SpecialItemName } from '#scripts/configs/meta/specialItems';

interface Move {
  character: SpecialItemName;
  animation: string;
  /** Played one second after the step has begun. */
  startSound?: EffectName;
  /** Played 1.2 seconds after the step has begun. */
  endSound?: EffectName;
}

type Step = Move[];

// A sound may belong to another move of its step: the later one is always written with Robin's.
const doravi = (animation: string, startSound?: EffectName): Move => ({
  character: 'Character_Doravi',
  animation,
  startSound,
});
const robin = (animation: string, endSound?: EffectName): Move => ({
  character: 'Character_Robin',
  animation,
  endSound,
});
const rudur = (animation: string, startSound?: EffectName): Move => ({
  character: 'Character_Rudur',
  animation,
  startSound,
});

export const snowballFights: Record<string, Step[]> = {
  fight1: [
    [doravi('snowballThrow', 'doraviSnowballThrow'), robin('snowballDodge', 'robinLaughter')],
    [doravi('snowballHit', 'snowballThrow'), robin('snowballThrow', 'snowballHit2')],
    [rudur('snowballHit', 'snowballThrow'), robin('snowballThrow', 'snowballHit3')],
  ],
  fight2: [
    [rudur('snowballThrow', 'rudurSnowballThrow'), robin('snowballDodge', 'robinLaughter')],
    [doravi('snowballDodge', 'snowballThrow'), robin('snowballThrow', 'doraviLaughter')],
    [rudur('snowballThrow', 'rudurSnowballThrow'), robin('snowballHit', 'snowballHit1')],
    [
      doravi('snowballThrow', 'doraviSnowballThrow'),
      rudur('snowballThrow'),
      robin('snowballHit', 'snowballHit3'),
    ],
  ],
};

/** Where everybody stands, and how they laugh. */
export const fighters = [
  {
    character: 'Character_Doravi',
    place: { position: { x: -231, y: -64.5 }, scaleRatio: 1, scaleX: 1 },
    laughter: 'doraviLaughter',
  },
  {
    character: 'Character_Robin',
    place: { position: { x: 252, y: -65 }, scaleRatio: 1.05, scaleX: -1 },
    laughter: 'robinLaughter',
  },
  {
    character: 'Character_Rudur',
    place: { position: { x: -346.5, y: -84.5 }, scaleRatio: 1.09, scaleX: 1 },
    laughter: 'rudurLaughter',
  },
] as const satisfies readonly { character: SpecialItemName; place: object; laughter: EffectName }[];
