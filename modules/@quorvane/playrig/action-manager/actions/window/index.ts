export * from './WaitCloseWindowsAction';
export * from './WindowAction';
