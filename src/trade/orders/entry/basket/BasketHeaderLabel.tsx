import { View } from 'react-native';

import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({
  BADGE: 'basket_header_label_badge',
  CONTAINER: 'basket_header_label_container',
  TITLE: 'basket_header_label_title',
});

interface BasketHeaderLabelProps {
  title: string;
  badges?: readonly string[];
  testID?: string;
}

/** A basket's name over a row of badges. */
export function BasketHeaderLabel({
  title,
  badges = [],
  testID = testIds.CONTAINER,
}: BasketHeaderLabelProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.label}>
      <ZUITextView
        upperCase
        variant="Label4-Wide"
        color="B01"
        numberOfLines={2}
        testID={testIds.TITLE}
      >
        {title}
      </ZUITextView>
      {badges.length > 0 && (
        <View style={styles.badges}>
          {badges.filter(Boolean).map((badge) => (
            <View key={badge} style={styles.badge}>
              <ZUITextView variant="Caption2-Semi" color="B02" testID={testIds.BADGE}>
                {badge}
              </ZUITextView>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  label: { gap: spacing.s1 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s1 },
  badge: {
    minHeight: 20,
    justifyContent: 'center',
    paddingHorizontal: spacing.s2,
    borderRadius: radius.s,
    backgroundColor: colors.B06,
  },
}));
