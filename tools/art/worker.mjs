import { register } from 'tsx/esm/api';

// A worker does not inherit the loader that reads TypeScript.
register();
await import('./jobs.ts');
