export * from './Component';
export * from './GridComponent';
export * from './RenderComponent';
export * from './SizeComponent';
export * from './StateComponent';
export * from './TagComponent';
export * from './ValueComponent';
