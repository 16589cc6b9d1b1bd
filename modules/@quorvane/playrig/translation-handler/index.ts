export * from './TranslationHandler';
