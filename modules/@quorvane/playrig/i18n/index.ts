export * from './components';
export * from './I18N';
export * from './I18NTemplateParser';
export * from './TranslationSegmentProvider';
export type { TranslationService } from './TranslationService';
