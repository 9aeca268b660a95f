import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { KeptPageProps } from './KeptPage.types';

export { View as KeptPages } from 'react-native';

interface Part {
  element: HTMLElement;
  height: number;
}

/** In ms. Until then the page that covers another has the browser to itself. */
const OPENING_TIME = 1000;

/** What begins below the edge of each covered page. */
const lowerParts = new WeakMap<HTMLElement, Part[]>();

function findLower(element: Element, edge: number): Part[] {
  return [...element.children].flatMap((child) => {
    // A covered page within this one has parts of its own.
    if (!(child instanceof HTMLElement) || child.style.contentVisibility === 'hidden') return [];
    if (child.getBoundingClientRect().top < edge) return findLower(child, edge);
    const { paddingTop, paddingBottom, borderTopWidth, borderBottomWidth } =
      getComputedStyle(child);
    const edges = [paddingTop, paddingBottom, borderTopWidth, borderBottomWidth];
    const height = edges.reduce((rest, width) => rest - parseFloat(width), child.offsetHeight);
    return [{ element: child, height }];
  });
}

function setLeftOut({ element: { style }, height }: Part, isLeftOut: boolean) {
  style.containIntrinsicHeight = isLeftOut ? `${height}px` : '';
  style.contentVisibility = isLeftOut ? 'hidden' : '';
}

/**
 * A browser leaves a covered page alone, however often it changes, and shows it again as it was. All of a long page
 * would take it longer than a press may: what can't be seen yet follows after the first picture.
 */
function cover(page: HTMLElement, isCovered: boolean) {
  if (!('contentVisibility' in page.style)) {
    page.inert = isCovered;
    return;
  }
  page.style.contentVisibility = isCovered ? 'hidden' : 'visible';
  if (isCovered) {
    setTimeout(() => {
      if (page.style.contentVisibility === 'hidden')
        lowerParts.set(page, findLower(page, page.getBoundingClientRect().bottom));
    }, OPENING_TIME);
    return;
  }
  const parts = lowerParts.get(page) ?? [];
  lowerParts.delete(page);
  for (const part of parts) setLeftOut(part, true);
  requestAnimationFrame(() =>
    setTimeout(() => {
      for (const part of parts) setLeftOut(part, false);
    }),
  );
}

/** One of several pages in the same place, which stays as it is while another is open. */
export function KeptPage({ isOpen, style, children }: KeptPageProps) {
  // Another screen may lie over all of them.
  const isInSight = useIsFocused() && isOpen;
  return (
    <View aria-hidden={!isOpen} style={[style, { zIndex: isOpen ? 0 : -1 }]}>
      <View
        ref={(view) => {
          if (view) cover(view as unknown as HTMLElement, !isInSight);
        }}
        style={styles.content}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
