/** Written here, as the package is ten times as large, and visitors wait for this code before the first page. */

const SHIFTS = [
  [7, 12, 17, 22],
  [5, 9, 14, 20],
  [4, 11, 16, 23],
  [6, 10, 15, 21],
] as const;

const SINES = Int32Array.from({ length: 64 }, (_, index) =>
  Math.floor(Math.abs(Math.sin(index + 1)) * 2 ** 32),
);

/** The message, a one bit, zeros, and its length in bits: whole blocks of 64 bytes. */
function padded(message: Uint8Array): DataView {
  const blocks = new DataView(new ArrayBuffer(((message.length + 8) >> 6) * 64 + 64));
  new Uint8Array(blocks.buffer).set([...message, 0x80]);
  blocks.setUint32(blocks.byteLength - 8, message.length * 8, true);
  blocks.setUint32(blocks.byteLength - 4, Math.floor(message.length / 2 ** 29), true);
  return blocks;
}

/** MD5 as in RFC 1321. Not safe: only for formats that ask for it. */
export function md5Bytes(message: Uint8Array): Uint8Array<ArrayBuffer> {
  const blocks = padded(message);
  const digest = Int32Array.of(0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476);
  for (let block = 0; block < blocks.byteLength; block += 64) {
    let [a = 0, b = 0, c = 0, d = 0] = digest;
    for (let step = 0; step < 64; step++) {
      const round = step >> 4;
      const [mixed, word] = [
        [(b & c) | (~b & d), step],
        [(b & d) | (c & ~d), 5 * step + 1],
        [b ^ c ^ d, 3 * step + 5],
        [c ^ (b | ~d), 7 * step],
      ][round] as [number, number];
      const sum = (a + mixed + (SINES[step] ?? 0) + blocks.getInt32(block + (word % 16) * 4, true)) | 0;
      const shift = SHIFTS[round]?.[step % 4] ?? 0;
      [a, d, c, b] = [d, c, b, (b + ((sum << shift) | (sum >>> (32 - shift)))) | 0];
    }
    digest.set([a, b, c, d].map((part, index) => part + (digest[index] ?? 0)));
  }
  const bytes = new DataView(new ArrayBuffer(16));
  for (const [index, part] of digest.entries()) bytes.setInt32(index * 4, part, true);
  return new Uint8Array(bytes.buffer);
}
