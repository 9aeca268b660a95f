/** Below it a line is cut off instead. */
const SMALLEST = 0.5;

/** Shrinks a line, or a word that is longer, to the width that it has: `adjustsFontSizeToFit` does on phones only. */
export function fitText(text: unknown) {
  if (!(text instanceof HTMLElement)) return undefined;
  // Else the word would break instead.
  text.style.overflowWrap = 'normal';
  const fit = () => {
    text.style.zoom = '';
    const { clientWidth, scrollWidth } = text;
    // Both are rounded, and half a pixel too much cuts off the last letters.
    if (scrollWidth > clientWidth && clientWidth > 0)
      text.style.zoom = String(Math.max(SMALLEST, clientWidth / (scrollWidth + 1)));
  };
  const box = new ResizeObserver(fit);
  box.observe(text);

  // Most changes are of a price, which stays as long as it was: not worth measuring the page again.
  const getShape = () => text.textContent.replace(/\d/g, '0');
  let shape = getShape();
  const words = new MutationObserver(() => {
    const now = getShape();
    if (now === shape) return;
    shape = now;
    fit();
  });
  words.observe(text, { subtree: true, childList: true, characterData: true });
  return () => {
    box.disconnect();
    words.disconnect();
  };
}
