export * from './PurchaseStorage';
