export * from './PresenterManager';
export * from './WindowPresenter';
