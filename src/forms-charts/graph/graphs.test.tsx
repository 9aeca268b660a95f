/*
 * Renders the graphs, moves a finger over them by hand and compares what they report and show; the
 * label and tooltip helpers are checked by plain numbers. A graph has to be rendered, then laid
 * out, before the finger can select on it. The finger is shared by the tests, so each one that
 * puts it down lifts it at its end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Gesture } from 'react-native-gesture-handler';
import { makeMutable } from 'react-native-reanimated';

import { CombinedGraph } from './CombinedGraph';
import { HoldingChangeText, testIds } from './HoldingChangeText';
import { LineGraph } from './LineGraph';
import { getMarkerTooltipPlace } from './MarkerTooltip';
import { SkiaText } from './SkiaText';
import { usePanGesture } from './usePanGesture';
import { getLabelLeft } from './VerticalMarks';

// Gestures of tests are over before anything can react to them: here the finger is moved by hand.
jest.mock('./usePanGesture');
/**
 * One object for each call of the mocked hook, so a write here reaches whichever graph is mounted.
 */
const finger = {
  gesture: Gesture.Simultaneous(),
  x: makeMutable<number | null>(null),
  y: makeMutable<number | null>(null),
  isActive: makeMutable(false),
};
jest.mocked(usePanGesture).mockReturnValue(finger);

/**
 * Null lifts the finger. The wait lets reactions to the shared values run inside `act`, so await
 * each move before the next.
 */
const moveFinger = (x: number | null) =>
  act(async () => {
    finger.isActive.set(x !== null);
    finger.x.set(x);
    await new Promise((resolve) => setTimeout(resolve, 50));
  });

/** Lays out the graph on a canvas of 100 by 100. */
const layOut = (testID: string) => {
  // The event has to start at the canvas: `fireEvent` looks for a handler from its element
  // upwards, not among the children.
  const canvas = screen.getByTestId(testID).children[0];
  if (typeof canvas !== 'object') throw new Error('No canvas');
  fireEvent(canvas, 'layout', { nativeEvent: { layout: { width: 100, height: 100 } } });
};

const points = [4, 8, 6, 7, 9].map((y, x) => ({ x, y }));
const dataConfig = { date: 'x', value: 'y' } as const;

test('a line graph reports each point under the finger once, and again after a lift', async () => {
  const onPointSelected = jest.fn();
  const onPlotCompleted = jest.fn();
  render(
    <LineGraph
      animated
      testID="graph"
      points={points.slice(0, 3)}
      extendedPoints={points.slice(2)}
      range={{ x: { min: 0, max: 4 } }}
      dataConfig={dataConfig}
      gradientColors={['white']}
      onPointSelected={onPointSelected}
      onPlotCompleted={onPlotCompleted}
    />,
  );
  expect(onPlotCompleted).not.toHaveBeenCalled();
  layOut('graph');
  expect(onPlotCompleted).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('img', { name: /^Graph: from 4 to 6/ })).toBeOnTheScreen();

  // Eight moves make six calls: 31 and 49 are still on the point of 30, while the lift makes 30
  // count anew.
  for (const x of [30, 31, 49, null, 30, 0, 75, null]) await moveFinger(x);
  expect(onPointSelected.mock.calls).toEqual([
    [points[1]],
    [],
    [points[1]],
    [points[0]],
    // The first of the continuation has the same number as the point before.
    [points[3]],
    [],
  ]);
});

test('a combined graph reports a point of each series that has any, and names marked moments', async () => {
  const onPointSelected = jest.fn();
  render(
    <CombinedGraph
      testID="graph"
      points={[
        { data: points, config: { color: '#112233' } },
        { data: [], config: { color: '#112233' } },
        { data: points.map(({ x, y }) => ({ x, y: 2 * y })), config: { color: '#112233' } },
      ]}
      dataConfig={dataConfig}
      scatterPoints={[{ x: 2, y: 12.5 }]}
      tooltipCaption="Dividend"
      tooltipLabelFormatter={(value) => `S$${value}`}
      enablePanGesture
      onPointSelected={onPointSelected}
    />,
  );
  layOut('graph');
  expect(screen.getByRole('img', { name: /^Graph: from 8 to 18/ })).toBeOnTheScreen();

  await moveFinger(50);
  // Two entries for three series: the empty one leaves no gap. The scatter point is also at x = 2,
  // hence its tooltip.
  expect(onPointSelected).toHaveBeenLastCalledWith([points[2], { x: 2, y: 12 }]);
  expect(screen.getByText('S$12.5')).toBeOnTheScreen();
  await moveFinger(80);
  expect(screen.queryByText('S$12.5')).toBeNull();
  await moveFinger(null);
  expect(onPointSelected).toHaveBeenLastCalledWith();
});

test('marks keep their texts on the canvas', () => {
  // Left of the mark with a gap of 8: 90 - 40 - 8 = 42. Centred with the flag: 90 - 20 = 70. At 30
  // the left side would give -18, so the label goes right: 30 + 8 = 38.
  expect([getLabelLeft(90, 40), getLabelLeft(90, 40, true), getLabelLeft(30, 40)]).toEqual([
    42, 70, 38,
  ]);
  expect(getMarkerTooltipPlace(50, 112, 300)).toEqual({ side: 'right', left: 60, width: 112 });
  expect(getMarkerTooltipPlace(200, 112, 300)).toEqual({ side: 'left', left: 68, width: 112 });
  // Too wide for both sides, the tooltip shrinks into the roomier one: at 140 that is 150 on the
  // right against 120 on the left, at 160 it is 140 on the left against 130.
  expect(getMarkerTooltipPlace(140, 300, 300)).toEqual({ side: 'right', left: 150, width: 150 });
  expect(getMarkerTooltipPlace(160, 300, 300)).toEqual({ side: 'left', left: 0, width: 140 });
});

test.each([
  [{ change: -12.5, currencySymbol: 'S$' }, 'S$12.50', '-'],
  [{ change: 3000, changePercent: 1.5 }, '3,000.00 (1.50%)', '+'],
  [{ change: 3, changePercent: 1.5, showOnlyPercent: true }, '1.50%', '+'],
  [{ change: 0.004, changePercent: null }, '<0.01', '+'],
  [{ change: 0 }, '0.00', undefined],
])('the change %j reads %s', (props, text, sign) => {
  render(<HoldingChangeText {...props} />);
  expect(screen.getByTestId(testIds.TEXT)).toHaveTextContent(text);
  // A change of 0 has no sign image, which makes this undefined.
  expect(screen.queryByRole('img')?.props['aria-label']).toBe(sign);
});

test('a text follows its animated value', async () => {
  const text = makeMutable('1.00');
  render(<SkiaText text={text} />);
  await act(async () => {
    text.set('2.00');
    await new Promise((resolve) => setTimeout(resolve, 50));
  });
  expect(screen.getByText('2.00')).toBeOnTheScreen();
});
