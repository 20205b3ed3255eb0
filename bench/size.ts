/*
 * Weighs the Android bundle and estimates from its source map how the instructions divide among
 * packages and top folders. The bundle's file size comes first, with a limit, followed by the
 * largest owners without one. It reads the build's output, so the build has to come first.
 */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { SourceMap } from 'node:module';
import type { Figure } from './figures';

const FOLDER = 'dist/bench/android/_expo/static/js/android';
/**
 * Each sample credits its owner with 64 bytes, so a module shorter than that may be missed or
 * counted too high.
 */
const SAMPLE_BYTES = 64;
const LARGEST = 8;

/** A package's name, or a top folder of the layer. */
const ownerOf = (file: string) =>
  /(?:.*node_modules\/)((?:@[^/]+\/)?[^/]+)|(src\/[^/]+)/.exec(file)?.slice(1).join('');

/** Who owns the instructions, largest first. The map of bytecode has one line, whose columns are their offsets. */
function instructionsByOwner(bundle: string) {
  const payload = JSON.parse(readFileSync(`${bundle}.map`, 'utf8'));
  const map = new SourceMap(payload);
  // No column lies beyond `Infinity`, so this finds the last mapping, whose column ends the
  // sampling.
  const end = (map.findEntry(0, Infinity) as { generatedColumn: number }).generatedColumn;
  const bytes = new Map<string, number>();
  for (let offset = 0; offset < end; offset += SAMPLE_BYTES) {
    const { originalSource = '' } = map.findEntry(0, offset) as { originalSource?: string };
    const owner = ownerOf(originalSource) ?? 'other';
    bytes.set(owner, (bytes.get(owner) ?? 0) + SAMPLE_BYTES);
  }
  return [...bytes].sort((a, b) => b[1] - a[1]);
}

export function size(): Figure[] {
  const bundle = `${FOLDER}/${readdirSync(FOLDER).find((name) => name.endsWith('.hbc'))}`;
  const shares = instructionsByOwner(bundle).slice(0, LARGEST);
  return [
    { name: 'Android bytecode', value: statSync(bundle).size / 1e6, unit: ' MB', limit: 7.5 },
    ...shares.map(([owner, bytes]): Figure => ({
      name: `  instructions of ${owner}`,
      value: bytes / 1e6,
      unit: ' MB',
    })),
  ];
}
