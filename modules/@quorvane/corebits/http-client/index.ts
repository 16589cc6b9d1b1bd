export * from './HttpClient';
export * from './HttpClientError';
