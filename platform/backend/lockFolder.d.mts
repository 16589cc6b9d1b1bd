export function lockFolder(folder: string, patience?: number): Promise<{ close(): unknown }>;
