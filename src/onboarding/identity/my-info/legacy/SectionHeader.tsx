/*
 * Draws a section title with an optional second text below it or, in the row direction, beside it.
 */
import { View } from 'react-native';

import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';

import { useInk } from './useInk';

interface SectionHeaderProps {
  direction?: 'row' | 'column';
  text1: string;
  text2?: string;
  text2Color?: string;
  isThemeDark?: boolean;
}

/**
 * In a row the two texts are centred on each other; in a column they start at the left edge. The
 * second text is put in capitals here, so callers pass it as it is. Boolean() turns an empty text
 * into false, since React Native can't render a bare string inside a View.
 */
export function SectionHeader({
  direction = 'column',
  text1,
  text2,
  text2Color,
  isThemeDark,
}: SectionHeaderProps) {
  const ink = useInk(isThemeDark);
  const alignItems = direction === 'row' ? 'center' : 'flex-start';
  return (
    <View style={{ flexDirection: direction, alignItems, gap: spacing.xxxs }}>
      <AppText role="heading" variant="subtitle2" color={ink.main}>
        {text1}
      </AppText>
      {Boolean(text2) && (
        <AppText variant="overline" color={text2Color ?? ink.quiet}>
          {text2?.toUpperCase()}
        </AppText>
      )}
    </View>
  );
}
