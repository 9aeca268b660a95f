import { noteAct } from './customerStep';

/** Of the open sheets, the newest last. */
const sheets: (() => void)[] = [];
/** Has been asked to close by the last Back. */
let asked: (() => void) | undefined;

const { history } = window;
const go = history.go.bind(history);
/** The navigator's steps follow what the app shows already. */
let isOwnStep = false;
history.go = (steps) => {
  isOwnStep = true;
  go(steps);
};

/**
 * Where the page stands among those of this visit. Browsers tell neither that nor which way a step went. It outlives a
 * reload.
 */
const readPlace = () => (history.state as { place?: number } | null)?.place ?? 0;
let place = readPlace();
for (const [write, steps] of [
  ['pushState', 1],
  ['replaceState', 0],
] as const) {
  const original = history[write].bind(history);
  history[write] = (state: object | null, ...rest) => {
    original({ ...state, place: place + steps }, ...rest);
    place += steps;
  };
}

/** Not every browser lets a page hold a step, so it is taken back. The sheet is asked once that has happened. */
function takeBack(event: PopStateEvent) {
  if (!isOwnStep) noteAct();
  const steps = readPlace() - place;
  const sheet = sheets.at(-1);
  // A second Back in a row passes: no page may hold its visitor.
  if (!sheet || isOwnStep || (steps !== 0 && sheet === asked)) {
    isOwnStep = false;
    asked = undefined;
    place = readPlace();
    return;
  }
  event.stopImmediatePropagation();
  if (steps !== 0) return go(-steps);
  asked = sheet;
  sheet();
}
window.addEventListener('popstate', takeBack, true);
document.addEventListener('click', () => (asked = undefined), true);

/** The newest sheet gets the browser's Back, and the page stays. */
export function onBrowserBack(close: () => void) {
  // A step that leaves the site can't be taken back, so there has to be one inside it.
  if (place === 0) history.pushState(history.state, '');
  sheets.push(close);
  return () => void sheets.splice(sheets.indexOf(close), 1);
}
