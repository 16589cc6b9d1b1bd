export * from './ChargeComponent';
export * from './ChargeEmitValidator';
export * from './ChargeHandler';
export * from './ChargeSystem';
export * from './SpendChargePartOnEmiteChargeHandler';
export * from './UpdateUnlockResourceOnEmitChargeHandler';
export * from './ValidateErrorChargeHandler';
