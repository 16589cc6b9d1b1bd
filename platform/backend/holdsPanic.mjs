const ERROR = 'E'.charCodeAt(0);

/** Whether the database has given up. Each message of its answer begins with a type and its length. */
export function holdsPanic(answer) {
  const bytes = Buffer.from(answer.buffer, answer.byteOffset, answer.length);
  for (let at = 0; at < bytes.length; ) {
    const end = at + 1 + bytes.readInt32BE(at + 1);
    // The severity comes first, as players read it and as programs do. What players have written comes after it.
    if (bytes[at] === ERROR && /^S[^\0]*\0VPANIC\0/.test(bytes.toString('latin1', at + 5, end))) return true;
    at = end;
  }
  return false;
}
