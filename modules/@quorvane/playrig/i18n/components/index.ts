export * from './I18NComponent';
export * from './I18NLabel';
export * from './I18NProperty';
