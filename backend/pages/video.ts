import { readFileSync } from 'node:fs';

/** One of the files that `scripts/video.mjs` makes. iPhones play only what they may ask for in pieces. */
export function videoFile(language: 'english' | 'chinese', range: string | null): Response {
  const bytes = new Uint8Array(readFileSync(require.resolve(`./videos/${language}.mp4`)));
  const headers = { 'content-type': 'video/mp4', 'accept-ranges': 'bytes' };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  const piece = from ? bytes.slice(Number(from), to ? Number(to) + 1 : undefined) : undefined;
  if (!piece?.length) return new Response(bytes, { headers });
  const sent = `bytes ${from}-${Number(from) + piece.length - 1}/${bytes.length}`;
  return new Response(piece, { status: 206, headers: { ...headers, 'content-range': sent } });
}
