/** The first request takes long, and a player who waits for it would start without the backend. */
export async function wakeDatabase(address: string): Promise<void> {
  await fetch(new URL('/api/v2/users/load', address), {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify([{ type: 'device', userId: crypto.randomUUID() }]),
  });
}
