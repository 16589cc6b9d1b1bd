export * from './Component';
export * from './entityComponents';
export * from './GridComponent';
export * from './StateComponent';
export * from './ValueComponent';
