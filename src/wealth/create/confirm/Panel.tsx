import { View, type ViewProps } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';

/** A white card on the page. */
export function Panel({ style, ...rest }: ViewProps) {
  return <View style={[useStyles().panel, style]} {...rest} />;
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  panel: {
    gap: spacing.s3,
    padding: spacing.s4,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.m,
    backgroundColor: colors.W02,
  },
}));
