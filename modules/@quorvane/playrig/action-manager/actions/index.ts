export * from './CompositeAction';
export * from './ConditionalAction';
export * from './FunctionAction';
export * from './ProxyAction';
export * from './privacy';
export * from './publication';
export * from './request';
export * from './SequenceAction';
