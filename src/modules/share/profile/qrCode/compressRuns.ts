const MIN_REPEAT = 3;
const MAX_REPEAT = 257;
const END_OF_BLOCK = 256;

export type ByteRun = { byte: number; count: number };

/**
 * DEFLATE (RFC 1951) with the fixed Huffman codes, for data that is given as runs of one byte. That shrinks a picture of
 * flat colours to a few percent, and needs no compression library in the bundle.
 */
export function compressRuns(runs: ByteRun[]): number[] {
  const output = createBitWriter();
  // The last block, with fixed codes.
  output.number(0b011, 3);
  for (const { byte, count } of runs) {
    for (let left = count; left > 0;) {
      writeSymbol(output, byte);
      left -= 1;
      if (left < MIN_REPEAT) continue;
      const repeats = Math.min(left, MAX_REPEAT);
      writeRepeats(output, repeats);
      left -= repeats;
    }
  }
  writeSymbol(output, END_OF_BLOCK);
  return output.bytes;
}

type BitWriter = ReturnType<typeof createBitWriter>;

function writeSymbol(output: BitWriter, symbol: number): void {
  if (symbol < 144) output.code(0x30 + symbol, 8);
  else if (symbol < 256) output.code(0x190 + symbol - 144, 9);
  else if (symbol < 280) output.code(symbol - 256, 7);
  else output.code(0xc0 + symbol - 280, 8);
}

/** A length symbol stands for a range, which doubles every four symbols; extra bits pick the length within it. */
function writeRepeats(output: BitWriter, count: number): void {
  const offset = count - MIN_REPEAT;
  const extraBits = Math.max(0, 29 - Math.clz32(offset));
  writeSymbol(output, 257 + 4 * extraBits + (offset >> extraBits));
  output.number(offset, extraBits);
  // A distance of one byte.
  output.code(0, 5);
}

function createBitWriter() {
  const bytes: number[] = [];
  let position = 0;

  function writeBit(bit: number): void {
    bytes[position >> 3] = (bytes[position >> 3] ?? 0) | (bit << (position & 7));
    position += 1;
  }

  return {
    bytes,
    /** Numbers are written lowest bit first, Huffman codes highest bit first. */
    number(value: number, bits: number): void {
      for (let bit = 0; bit < bits; bit += 1) writeBit((value >> bit) & 1);
    },
    code(value: number, bits: number): void {
      for (let bit = bits - 1; bit >= 0; bit -= 1) writeBit((value >> bit) & 1);
    },
  };
}
