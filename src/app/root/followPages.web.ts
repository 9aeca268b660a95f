/** Not part of the start: nobody has gone anywhere yet. */
export function followPages() {
  const following = import('./pageFocus.web').then(({ focusPages }) => focusPages());
  return () => void following.then((stop) => stop());
}
