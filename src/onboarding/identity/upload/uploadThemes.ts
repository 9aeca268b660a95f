import { getColor } from '@/ui/theme/appTheme';

export type DocTheme = 'light' | 'dark';

/** The colours of the older design's box, and of what it opens. */
export const uploadThemes = {
  light: {
    background: getColor('BT.1'),
    border: getColor('BT.3'),
    accent: getColor('BT.6'),
    text: getColor('B.5'),
    quietText: getColor('B.2'),
  },
  dark: {
    background: '#001536',
    border: getColor('B.2'),
    accent: getColor('BT.99'),
    text: getColor('BT.1'),
    quietText: getColor('BT.2'),
  },
} satisfies Record<DocTheme, object>;
