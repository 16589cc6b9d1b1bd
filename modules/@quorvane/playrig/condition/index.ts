export * from './ActionCondition';
export * from './ValueCondition';
