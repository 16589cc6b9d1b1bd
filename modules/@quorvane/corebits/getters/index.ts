export * from './ComponentGetter';
export type { Getter } from './Getter';
export * from './NodeGetter';
export * from './ValueGetter';
