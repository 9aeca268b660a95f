import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, View } from 'react-native';

import { darkTheme, makeStyles, SystemTheme, ThemeProvider } from './useTheme';

const useStyles = makeStyles(({ growLength }) => ({ box: { width: growLength(100) } }));
const Box = ({ testID }: { testID: string }) => <View testID={testID} style={useStyles().box} />;

test('lengths follow the text that a customer enlarges while the app runs', () => {
  render(
    <SystemTheme>
      <Box testID="box" />
      <ThemeProvider theme={darkTheme}>
        <Box testID="dark box" />
      </ThemeProvider>
    </SystemTheme>,
  );
  const window = Dimensions.get('window');
  // Text itself never grows more than to twice its size.
  for (const [fontScale, width] of [
    [1, 100],
    [1.5, 150],
    [3, 200],
    [1, 100],
  ] as const) {
    act(() => Dimensions.set({ window: { ...window, fontScale } }));
    for (const name of ['box', 'dark box']) expect(screen.getByTestId(name)).toHaveStyle({ width });
  }
});
