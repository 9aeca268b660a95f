/**
 * Runs in the page, and names what somebody who reads large text can't read: text that is cut off, lies outside the
 * window or over another, words that break in the middle, and icons that lost their room. A title may end in "…" where
 * a press opens the whole of it; money may not.
 */
export function findUnreadable() {
  const found = new Set<string>();
  const quote = (text: string) => `"${text.trim().slice(0, 60)}"`;
  const isShown = (element: Element) => element.checkVisibility({ opacityProperty: true });
  const scrolls = (overflow: string) => overflow === 'auto' || overflow === 'scroll';
  const PRESSED = 'a, button, [role=button], [role=link], [role=tab], [role=radio]';

  /** Of a text, on the page. Undefined for one that only screen readers get. */
  function frameOf(text: Text, lines: DOMRect[]) {
    const left = Math.min(...lines.map((line) => line.left));
    const right = Math.max(...lines.map((line) => line.right));
    const top = Math.min(...lines.map((line) => line.top));
    const bottom = Math.max(...lines.map((line) => line.bottom));
    // The box of a font is higher than its letters.
    const air = (bottom - top) / lines.length / 4;
    const isMoney = /[$%]|\d[.,]\d/.test(text.data);
    // An address is there to be copied or sent.
    const mayEnd = /^https?:/.test(text.data) || (!isMoney && text.parentElement?.closest(PRESSED));
    const view = { left: 0, top: 0, right: innerWidth, bottom: innerHeight };
    let [isFixedX, isFixedY, isCut] = [true, true, false];
    for (let box = text.parentElement; box; box = box.parentElement) {
      const style = getComputedStyle(box);
      if (style.overflowX === 'visible' && style.overflowY === 'visible') continue;
      const edge = box.getBoundingClientRect();
      // The last space of a line may hang over.
      const space = parseFloat(style.fontSize) / 3;
      if (edge.width < 2 || edge.height < 2) return undefined;
      if (style.display === 'inline') continue;
      const isShortened = style.textOverflow === 'ellipsis' || style.webkitLineClamp !== 'none';
      const hasRoom = edge.width >= 5 * parseFloat(style.fontSize);
      if (isShortened && hasRoom && mayEnd) return view;
      isFixedX &&= !scrolls(style.overflowX);
      isFixedY &&= !scrolls(style.overflowY);
      isCut ||= isFixedX && (left < edge.left - 2 || right > edge.right + space);
      isCut ||= isFixedY && (top < edge.top - air || bottom > edge.bottom + air);
      view.left = Math.max(view.left, edge.left);
      view.top = Math.max(view.top, edge.top);
      view.right = Math.min(view.right, edge.right);
      view.bottom = Math.min(view.bottom, edge.bottom);
    }
    if (isCut) found.add(`cut off: ${quote(text.data)}`);
    return view;
  }

  function findBrokenWords(text: Text) {
    const range = document.createRange();
    for (const { 0: word, index } of text.data.matchAll(/[^\s\u2010-\u2015/-]{3,}/g)) {
      // Chinese, and addresses, break anywhere.
      if (/[\u3400-\u9fff@:]|\w\.\w+\./.test(word)) continue;
      range.setStart(text, index);
      range.setEnd(text, index + word.length);
      const parts = [...range.getClientRects()].filter(({ width }) => width > 1);
      if (new Set(parts.map(({ top }) => Math.round(top))).size > 1)
        found.add(`broken: ${quote(word)}`);
    }
  }

  // An open sheet is all that there is to read.
  const area = [...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body;
  const lines: { text: Text; left: number; right: number; top: number; bottom: number }[] = [];
  const walker = document.createTreeWalker(area, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const text = walker.currentNode as Text;
    const element = text.parentElement;
    if (!text.data.trim() || !element || element.closest('script, style, noscript, [inert]'))
      continue;
    if (!isShown(element)) continue;
    const range = document.createRange();
    range.selectNodeContents(text);
    const rects = [...range.getClientRects()].filter(
      ({ width, height }) => width > 1 && height > 1,
    );
    const view = rects.length > 0 && frameOf(text, rects);
    if (!view) continue;
    findBrokenWords(text);
    for (const { left, right, top, bottom, height } of rects)
      lines.push({
        text,
        left: Math.max(left, view.left),
        right: Math.min(right, view.right),
        top: Math.max(top + height / 8, view.top),
        bottom: Math.min(bottom - height / 8, view.bottom),
      });
  }

  for (const [index, one] of lines.entries())
    for (const other of lines.slice(index + 1)) {
      const [left, right] = [Math.max(one.left, other.left), Math.min(one.right, other.right)];
      const [top, bottom] = [Math.max(one.top, other.top), Math.min(one.bottom, other.bottom)];
      if (one.text === other.text || right - left < 3 || bottom - top < 4) continue;
      const layers = document.elementsFromPoint((left + right) / 2, (top + bottom) / 2);
      const places = [one, other].map(({ text }) => layers.indexOf(text.parentElement as Element));
      if (places.includes(-1)) continue;
      // A bar or a sheet hides what lies below it.
      const between = layers.slice(Math.min(...places), Math.max(...places));
      const isHidden = between.some((layer) =>
        /^rgb\(|, 1\)$/.test(getComputedStyle(layer).backgroundColor),
      );
      if (!isHidden)
        found.add(`over each other: ${quote(one.text.data)}, ${quote(other.text.data)}`);
    }

  for (const icon of area.querySelectorAll('svg[width]')) {
    const { width, height } = icon.getBoundingClientRect();
    const wanted = Number(icon.getAttribute('width'));
    if (isShown(icon) && height > 0 && wanted > 8 && width < wanted / 2)
      found.add(
        `squeezed: an icon beside ${quote(icon.parentElement?.parentElement?.innerText ?? '')}`,
      );
  }
  return [...found];
}
