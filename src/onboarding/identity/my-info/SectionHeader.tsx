import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZUIIconButton, type ZUIIconButtonProps } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface SectionHeaderProps {
  title: string;
  /** Of a button at the right. */
  iconProps?: ZUIIconButtonProps;
  style?: StyleProp<ViewStyle>;
}

export function SectionHeader({ title, iconProps, style }: SectionHeaderProps) {
  const styles = useStyles();
  return (
    <View style={[styles.row, style]}>
      <ZUITextView upperCase role="heading" variant="Label4-Wide" color="B03">
        {title}
      </ZUITextView>
      {iconProps && <ZUIIconButton size={20} iconColor="B07" {...iconProps} />}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    marginTop: spacing.s1,
  },
}));
