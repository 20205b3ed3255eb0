const RATE = 8000;
const SILENCE = 128;
const MELODY = [262, 330, 392, 330];

/** Stands in for a voice message: a soft tune of this many seconds, as an 8-bit WAV file. */
export function voiceFile(seconds: number): Buffer {
  const samples = Buffer.alloc(seconds * RATE).map((_, index) => {
    const beat = (index / RATE) * 2;
    const pitch = MELODY[Math.floor(beat) % MELODY.length] ?? 0;
    return SILENCE + 24 * (1 - (beat % 1)) * Math.sin((2 * Math.PI * pitch * index) / RATE);
  });
  const word = (value: number) => Buffer.from(Uint32Array.of(value).buffer);
  // Two 16-bit fields share each of these words: plain samples in one channel, and one byte of 8 bits a sample.
  const format = [0x1_0001, RATE, RATE, 0x8_0001].map(word);
  return Buffer.concat([
    Buffer.from('RIFF'),
    word(36 + samples.length),
    Buffer.from('WAVEfmt '),
    word(16),
    ...format,
    Buffer.from('data'),
    word(samples.length),
    samples,
  ]);
}
