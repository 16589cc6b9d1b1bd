export * from './CursorScenarioBuilder';
export * from './DialogScenarioBuilder';
export * from './ScreenScenarioBuilder';
export * from './TutorialScenarioBuilder';
