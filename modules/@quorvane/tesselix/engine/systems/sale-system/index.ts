export * from './SaleComponent';
export * from './SaleInputHandler';
export * from './SaleOrderComponent';
export * from './SaleSystem';
