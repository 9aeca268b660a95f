const handlers: (() => void)[] = [];

function takeBack(event: NavigateEvent) {
  // The app's own steps back pass, and so does a second Back in a row: browsers let no page hold its visitor.
  if (event.navigationType !== 'traverse' || !event.userInitiated || !event.cancelable) return;
  event.preventDefault();
  handlers.at(-1)?.();
}

/** The newest handler gets the browser's Back, and the page stays. Older browsers don't allow that. */
export function onBrowserBack(handler: () => void) {
  const { navigation, history } = window as Partial<Window>;
  if (!navigation || !history) return undefined;
  // A step that leaves the site can't be held, so there has to be one inside it.
  if (!navigation.canGoBack) history.pushState(history.state, '');
  navigation.addEventListener('navigate', takeBack);
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length === 0) navigation.removeEventListener('navigate', takeBack);
  };
}
