/** It takes its time for the first question. A player who waits for that begins without the backend. */
export async function wakeDatabase(address: string): Promise<void> {
  await fetch(new URL('/api/v2/users/load', address), {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify([{ type: 'device', userId: crypto.randomUUID() }]),
  });
}
