export * from './action-manager';
export * from './condition';
export * from './config-service';
export * from './data-storage';
// Without `devconsole`, which must not get into the players' game.
export * from './i18n';
export * from './loader';
export * from './message-center';
export * from './payment';
export * from './presenter';
export * from './publication-manager';
export * from './resource-manager';
export * from './scenario-manager';
export * from './scene-manager';
export * from './screenshot';
export * from './translation-handler';
export * from './ui';
