export * from './CompositeRenderDecorator';
export * from './EmptySpriteEntityViewComponent';
export * from './GridEntityRenderer';
export * from './MergeSpriteGroupPathResolver';
export * from './SimpleEntityViewComponent';
export * from './SpineEntityViewComponent';
