export * from './GroupRetriever';
export * from './Retriever';
export * from './RetrieverFactory';
