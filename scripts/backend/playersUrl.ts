/**
 * Returns the address of version 2 of the backend's interface, which players' records need. `backendUrl` leads to
 * version 1.
 */
export const playersUrl = (backendUrl: string): string => backendUrl.replace('v1', 'v2');
