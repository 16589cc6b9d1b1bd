export * from './ContentWindowLayoutComponent';
export * from './FooterWindowLayoutComponent';
export * from './WindowLayoutComponent';
