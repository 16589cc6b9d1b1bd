export * from './ConfigService';
