import { noteAct } from '@/app/navigation/customerStep';

const handlers: (() => boolean)[] = [];

function askHandlers(event: KeyboardEvent) {
  // Sheets and menus close themselves.
  if (event.key !== 'Escape' || event.defaultPrevented || document.querySelector('dialog[open]'))
    return;
  noteAct();
  if (handlers.toReversed().some((handler) => handler())) event.preventDefault();
}

/** Browsers have no back button for a page to listen to: Escape takes its place. */
export function onBackPress(handler: () => boolean) {
  if (handlers.length === 0) document.addEventListener('keydown', askHandlers);
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length === 0) document.removeEventListener('keydown', askHandlers);
  };
}
