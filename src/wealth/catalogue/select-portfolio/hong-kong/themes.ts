import { theme } from '@/ui/theme/appTheme';
import { AppSupportedThemes } from '@/ui/theme/useAppTheme';

const { B, BT, N } = theme.colors;

/** The screens of Hong Kong's catalogue stand on a light or a dark surface. */
export type ScreenTheme = Exclude<AppSupportedThemes, 'at'>;
const { LIGHT, DARK } = AppSupportedThemes;

export const bodyColors = {
  [LIGHT]: {
    scene: N[3],
    highlight: '#546c9b',
    groupTitle: 'B.3',
    groupText: 'N.15',
  },
  [DARK]: {
    scene: 'transparent',
    highlight: '#3a4f73',
    groupTitle: 'BT.2',
    groupText: 'B.1',
  },
} satisfies Record<ScreenTheme, object>;

export const headerColors = {
  [LIGHT]: {
    title: B[4],
    caption: 'B.1',
    tag: 'A.6',
    description: 'N.14',
    indicator: B[4],
    border: N[4],
    container: {},
  },
  [DARK]: {
    title: BT[1],
    caption: 'BT.4',
    tag: 'A.4',
    description: 'BT.2',
    indicator: BT[1],
    border: B[3],
    container: { width: '100%', paddingHorizontal: 24 },
  },
} as const satisfies Record<ScreenTheme, object>;

export const overlayColors = {
  [LIGHT]: { veil: 'rgba(240, 242, 254, 0.7)', text: 'BT.7' },
  [DARK]: { veil: 'rgba(17, 17, 17, 0.7)', text: 'N.1' },
} satisfies Record<ScreenTheme, object>;
