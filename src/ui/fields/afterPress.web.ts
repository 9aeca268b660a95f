/** Runs once the press that is under way has been noticed: until then, what is pressed mustn't move. */
export function afterPress(run: () => void) {
  const later = () => void setTimeout(run);
  // A finger's pointer has been lifted by now, and its mouse events are still to come.
  if (document.querySelector(':active'))
    document.addEventListener('mouseup', later, { once: true });
  else later();
}
