export * from './AbstractFactory';
