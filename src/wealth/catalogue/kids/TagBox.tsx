import { View } from 'react-native';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

interface TagBoxProps {
  Icon: IconComponent;
  label: string;
  iconColor: ColorName;
  color: ColorName;
}

/** A label with an icon. */
export function TagBox({ Icon, label, iconColor, color }: TagBoxProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <ZUIIcon source={Icon} size={16} color={iconColor} />
      </View>
      <ZUITextView variant="Caption1-Semi" color={color}>
        {label}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: spacing.s1 },
}));
