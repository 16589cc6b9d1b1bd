export * from './ContentWindowLayoutComponent';
export * from './FooterWindowLayoutComponent';
export * from './ListWindowLayoutComponent';
export * from './WindowLayoutComponent';
