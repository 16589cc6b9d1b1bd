/** What a token carries; the payload lies under `_data`. */
export interface TokenClaims {
  _data?: unknown;
}

const encoder = new TextEncoder();
const algorithm = { name: 'HMAC', hash: 'SHA-256' };

export async function signToken(payload: unknown, secret: string): Promise<string> {
  const header = encode(encoder.encode(JSON.stringify({ alg: 'HS256', typ: 'JWT' })));
  const claims = encode(encoder.encode(JSON.stringify({ _data: payload } satisfies TokenClaims)));
  const signature = await crypto.subtle.sign(
    algorithm.name,
    await keyOf(secret),
    encoder.encode(`${header}.${claims}`),
  );
  return `${header}.${claims}.${encode(new Uint8Array(signature))}`;
}

/** Returns null if the token is malformed, if it was signed with another secret, or if `secret` is empty. */
export async function readToken(token: string, secret: string): Promise<TokenClaims | null> {
  const [header, claims, signature] = token.split('.');
  if (!header || !claims || !signature) return null;
  try {
    const signed = encoder.encode(`${header}.${claims}`);
    const isGenuine = await crypto.subtle.verify(
      algorithm.name,
      await keyOf(secret),
      decode(signature),
      signed,
    );
    return isGenuine ? (JSON.parse(new TextDecoder().decode(decode(claims))) as TokenClaims) : null;
  } catch {
    return null;
  }
}

function keyOf(secret: string): Promise<CryptoKey> {
  if (!secret) throw new Error('Cannot sign or read a token: the setting `jwtSecret` is empty');
  return crypto.subtle.importKey('raw', encoder.encode(secret), algorithm, false, ['sign', 'verify']);
}

/** Writes bytes as text that can be part of a URL. */
const encode = (bytes: Uint8Array): string =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replace(/=+$/, '');

const decode = (text: string): Uint8Array<ArrayBuffer> =>
  Uint8Array.from(atob(text.replaceAll('-', '+').replaceAll('_', '/')), (letter) => letter.charCodeAt(0));
