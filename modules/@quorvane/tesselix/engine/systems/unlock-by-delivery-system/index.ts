export * from './delivery';
export * from './UnlockByEntityComponent';
export * from './UnlockByEntityDragHandler';
export * from './UnlockByEntitySystem';
export * from './UnlockByFuelComponent';
export * from './UnlockByFuelDragHandler';
export * from './UnlockByFuelSystem';
