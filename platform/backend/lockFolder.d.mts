/**
 * Locks the folder until the result is closed, as two processes would destroy its data. Fails if another
 * process still has it after `timeout` milliseconds.
 */
export function lockFolder(folder: string, timeout?: number): Promise<{ close(): unknown }>;
