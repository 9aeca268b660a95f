const underway = new Set<string>();

/** The same again before the first is answered is a second tap: it isn't sent. */
export async function runOnce(request: unknown, send: () => Promise<void>) {
  const key = JSON.stringify(request);
  if (underway.has(key)) return;
  underway.add(key);
  try {
    await send();
  } finally {
    underway.delete(key);
  }
}
