/*
 * Checks when `BrandTabWrapper` moves the list of an incoming tab. The scenes draw nothing: the
 * test reports offsets in their name and records each `scrollToOffset` that comes back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { type BrandSceneProps, BrandTabWrapper } from './BrandTabWrapper';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const routes = [
  { key: 'a', title: 'Holdings' },
  { key: 'b', title: 'Orders' },
];

test('a tab that comes in is brought level with the header, unless it is further down', () => {
  const scenes: Record<string, BrandSceneProps> = {};
  const moves: [string, number][] = [];
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <BrandTabWrapper
        routes={routes}
        renderScene={(scene) => {
          // Kept so that the test can call `ref` and `updateOffsetY` as a list would.
          scenes[scene.route.key] = scene;
          return null;
        }}
      />
    </SafeAreaProvider>,
  );
  // Without these handles the wrapper would find no list to move.
  for (const { key } of routes)
    scenes[key]?.ref({ scrollToOffset: (offset) => moves.push([key, offset]) });
  const scroll = (key: string, offset: number) => scenes[key]?.updateOffsetY(offset, key);
  const show = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

  // At 300 the header's offset stops at 32, so Orders, still at 0, is brought to 32. On the way
  // back Holdings stands at 300, beyond 32, and keeps its place.
  scroll('a', 300);
  show('Orders');
  show('Holdings');
  // The 500 of Orders collapses the header, and the second 0 of Holdings opens it again. With the
  // header at 0 even a list at 500 is sent to 0.
  scroll('a', 0);
  scroll('b', 500);
  scroll('a', 0);
  show('Orders');
  expect(moves).toEqual([
    ['b', 32],
    ['b', 0],
  ]);
});
