export { DevConsole } from './DevConsole';
export { DevConsoleCommand } from './DevConsoleCommand';
export { DevConsoleComponent } from './DevConsoleComponent';
export { DevConsoleItemComponent } from './DevConsoleItemComponent';
export { DevConsoleLauncherComponent } from './DevConsoleLauncherComponent';
export { type DevConsoleItem, type DevConsoleMenu, DevConsoleMenuGenerator } from './DevConsoleMenu';
export * from './genericCommands';
