export * from './BounceSelectionAnimationBuilder';
export * from './EntityChargeBarAnimationBuilder';
export * from './EntitySelectionAnimationBuilder';
export * from './TouchSoundActionBuilder';
export * from './UnlockByEntityAnimationBuilder';
export * from './UnlockByFuelAnimationBuilder';
