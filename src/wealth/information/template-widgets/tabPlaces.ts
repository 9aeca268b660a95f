/** Where a tab stands in its bar. */
export interface TabPlace {
  x: number;
  width: number;
}

/** The line under the tabs for a place between them, such as 2.5; nothing to see under a single tab. */
export function highlighterAt(index: number, tabs: readonly TabPlace[]): TabPlace {
  'worklet';
  const from = Math.min(Math.max(Math.floor(index), 0), tabs.length - 2);
  const [left, right] = [tabs[from], tabs[from + 1]];
  if (!left || !right) return { x: 0, width: 0 };
  const part = index - from;
  return {
    x: left.x + part * (right.x - left.x),
    width: left.width + part * (right.width - left.width),
  };
}

/** How far the bar scrolls to bring a tab into the middle of the window. */
export function offsetOfTab(index: number, tabs: readonly TabPlace[], windowWidth: number): number {
  'worklet';
  const tab = tabs[index];
  return index === 0 || !tab ? 0 : tab.x - (windowWidth - tab.width) / 2;
}
