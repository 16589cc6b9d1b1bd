export * from './Fetch';
export * from './FetchResponse';
export * from './ResponseHeaders';
