type Claims = Record<string, unknown>;

/** Returns a token's claims without checking its signature. */
export function readClaims(token: string): Claims {
  return readPart(token, 1);
}

/** Returns a token's claims if the owner of the public key (PEM) signed it and it hasn't expired. */
export async function verifiedClaims(token: string, publicKey: string): Promise<Claims> {
  const algorithm = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-256' };
  if (readPart(token, 0)['alg'] !== 'RS256') throw new Error('Expected a token signed with RS256');
  const keyBytes = bytesOf(publicKey.replace(/-----[^-]+-----|\s/g, ''));
  const key = await crypto.subtle.importKey('spki', keyBytes, algorithm, false, ['verify']);
  const [header, payload, signature = ''] = token.split('.');
  const signed = new TextEncoder().encode(`${header}.${payload}`);
  const isGenuine = await crypto.subtle.verify(algorithm, key, bytesOf(signature), signed);
  if (!isGenuine) throw new Error('The token has an invalid signature');
  const claims = readClaims(token);
  const { exp } = claims;
  if (typeof exp === 'number' && exp * 1000 < Date.now()) throw new Error('The token has expired');
  return claims;
}

function readPart(token: string, index: number): Claims {
  const text = new TextDecoder().decode(bytesOf(token.split('.')[index] ?? ''));
  const part: unknown = JSON.parse(text);
  if (typeof part !== 'object' || part === null) throw new Error('Expected a JSON Web Token');
  return part as Claims;
}

/** Decodes Base64, including the URL-safe form. */
function bytesOf(base64: string): Uint8Array<ArrayBuffer> {
  const letters = atob(base64.replaceAll('-', '+').replaceAll('_', '/'));
  return Uint8Array.from(letters, (letter) => letter.charCodeAt(0));
}
