/** Milliseconds until a screen reader knows a new region, and until a sheet that was closing has gone with its own. */
const KNOWN = 300;
/** Until a text has surely been read. */
const READ = 7000;

const regions = new WeakMap<Element, ShadowRoot>();

/** In a tree of its own: whoever searches the page finds the words only where they are shown. */
function regionIn(place: Element) {
  const host = document.createElement('div');
  host.ariaLive = 'polite';
  host.style.cssText = 'position:fixed;width:1px;height:1px;overflow:hidden';
  const region = host.attachShadow({ mode: 'closed' });
  place.append(host);
  regions.set(place, region);
  return region;
}

const findPlace = () => [...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body;

/** Browsers only have read what is added to a region that was there before, and nothing behind an open dialog. */
export function announce(text: string) {
  const place = findPlace();
  const region = regions.get(place) ?? regionIn(place);
  setTimeout(() => {
    if (findPlace() !== place) return announce(text);
    const line = document.createElement('p');
    line.textContent = text;
    region.append(line);
    setTimeout(() => line.remove(), READ);
  }, KNOWN);
}
