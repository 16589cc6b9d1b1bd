export * from './NativePaymentProvider';
export * from './PaymentProvider';
export * from './PaymentService';
export * from './Product';
export * from './Purchase';
