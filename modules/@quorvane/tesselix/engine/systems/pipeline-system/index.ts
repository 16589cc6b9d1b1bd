export * from './PipelineProcessSystem';
export * from './PipelineSystem';
export * from './System';
