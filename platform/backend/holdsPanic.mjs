const ERROR = 'E'.charCodeAt(0);

/** Returns whether the database's answer reports a panic. Each message in it begins with type and length. */
export function holdsPanic(answer) {
  const bytes = Buffer.from(answer.buffer, answer.byteOffset, answer.length);
  for (let at = 0; at < bytes.length; ) {
    const end = at + 1 + bytes.readInt32BE(at + 1);
    // The severity comes first, in words and as a code. Text from players comes only after it.
    if (bytes[at] === ERROR && /^S[^\0]*\0VPANIC\0/.test(bytes.toString('latin1', at + 5, end))) return true;
    at = end;
  }
  return false;
}
