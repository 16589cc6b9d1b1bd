export * from './MultipleResourcesComponent';
export * from './OnTapCollectMultipleResourcesSystem';
