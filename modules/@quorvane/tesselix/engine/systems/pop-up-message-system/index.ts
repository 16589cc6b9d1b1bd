export * from './BasePopUpMessageProducer';
export * from './PopUpMessage';
export * from './PopUpMessageSystem';
export * from './producers/PopEntityPopUpMessageProducer';
export * from './producers/StatePopUpMessageProducer';
export * from './producers/TapLockPopUpMessageProducer';
export * from './producers/ValidateErrorPopUpMessageProducer';
