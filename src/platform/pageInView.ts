type Scroll = Pick<Element, 'scrollTop' | 'scrollHeight' | 'clientHeight'>;

/**
 * Which of the pages that begin at `tops` is being read, from 1. The reading line moves from the upper edge of the
 * view to its lower edge as the document goes by, so that short pages at either end have their turn too.
 */
export function pageInView(tops: number[], { scrollTop, scrollHeight, clientHeight }: Scroll) {
  const way = scrollHeight - clientHeight;
  const line = way > 0 ? (scrollTop / way) * scrollHeight : 0;
  return Math.max(1, tops.filter((top) => top <= line).length);
}
