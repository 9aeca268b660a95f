// Answers don't arrive in the order in which they were asked for.

interface Reads {
  open: number;
  sent: number;
  /** Of the newest request that has been answered. As text, because the store freezes what it is given. */
  newest?: { place: number; json: string };
}
const reads = new Map<string, Reads>();

/** Puts a read in line behind those of the same `identity` that are still open. */
export function joinReads(identity: string) {
  const line = reads.get(identity) ?? { open: 0, sent: 0 };
  reads.set(identity, line);
  line.open += 1;
  const place = (line.sent += 1);
  /** What a later request was answered, if that came first. */
  const getNewer = () =>
    line.newest && line.newest.place > place
      ? (JSON.parse(line.newest.json) as { data: unknown })
      : undefined;
  return {
    getNewer,
    keep(data: unknown) {
      if (line.open > 1 && place > (line.newest?.place ?? 0))
        line.newest = { place, json: JSON.stringify({ data }) };
    },
    leave() {
      line.open -= 1;
      if (line.open === 0) reads.delete(identity);
    },
  };
}
