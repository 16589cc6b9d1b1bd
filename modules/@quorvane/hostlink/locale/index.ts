export * from './LocaleResolver';
export * from './SystemLocaleResolver';
