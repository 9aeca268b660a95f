export interface ServerEvent {
  event: string;
  data: string;
}

/** Splits a text/event-stream into events; feed it decoded text in any chunks. */
export function createParser(emit: (event: ServerEvent) => void) {
  let rest = '';
  let event = '';
  let data: string[] = [];
  return (chunk: string) => {
    rest += chunk;
    const lines = rest.split(/\r\n|\n|\r(?!$)/);
    rest = lines.pop() ?? '';
    for (const line of lines) {
      if (line === '') {
        if (data.length > 0) emit({ event: event || 'message', data: data.join('\n') });
        event = '';
        data = [];
        continue;
      }
      const colon = line.indexOf(':');
      const field = colon < 0 ? line : line.slice(0, colon);
      const value = colon < 0 ? '' : line.slice(colon + 1).replace(/^ /, '');
      if (field === 'event') event = value;
      else if (field === 'data') data.push(value);
    }
  };
}
