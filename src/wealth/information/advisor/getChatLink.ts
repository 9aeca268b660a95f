/** The address that opens a conversation with the message typed in already. */
export function getChatLink(link: string, message: string) {
  const text = message.trim();
  if (!text) return link;
  const [address, query = ''] = link.split('?');
  // A link may bring a suggestion of its own.
  const others = query.split('&').filter((pair) => pair && !pair.startsWith('text='));
  return `${address}?${[...others, `text=${encodeURIComponent(text)}`].join('&')}`;
}
