export * from './BoxAnalyticsActionBuilder';
export * from './ChargeSpentAnimationBuilder';
export * from './MarkMergeItemActionBuilder';
export * from './TutorialAnalyticsActionBuilder';
export * from './UpdateMergeManagerActionBuilder';
export * from './WebAnalyticsActionBuilder';
