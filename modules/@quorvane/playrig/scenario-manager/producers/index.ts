export * from './BackdropScenarioProducer';
export * from './BaseScenarioProducer';
export * from './CursorScenarioProducer';
export * from './DialogScenarioProducer';
export type * from './dialogStep';
export * from './EntityScenarioProducer';
export * from './HightlightScenarioProducer';
export * from './InputScenarioProducer';
