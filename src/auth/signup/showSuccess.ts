/** Long enough to read that something worked. */
const READING_TIME = 3000;
/** A pop-up gives the focus back once it is gone. Only then can the next step take it. */
const CLOSING_TIME = 300;

/** Shows a success for a while, then goes on by itself. */
export function showSuccess(setVisible: (isVisible: boolean) => void, goOn: () => void) {
  setVisible(true);
  setTimeout(() => {
    setVisible(false);
    setTimeout(goOn, CLOSING_TIME);
  }, READING_TIME);
}
