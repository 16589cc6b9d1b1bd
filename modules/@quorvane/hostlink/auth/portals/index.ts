export * from './CrazyGamesAuthProvider';
export * from './MicrosoftStartAuthProvider';
export * from './YandexGamesAuthProvider';
