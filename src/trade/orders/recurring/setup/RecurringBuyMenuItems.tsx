import { View } from 'react-native';

import { RecurringBuyTypeEnum } from '@/constants/money';
import { useActTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({ MENU_ITEM: 'menu_item' });

const NEW_ONES: readonly string[] = [RecurringBuyTypeEnum.DAILY, RecurringBuyTypeEnum.BIWEEKLY];

interface RecurringBuyMenuItemsProps {
  menuItems: readonly { label: string; value: RecurringBuyTypeEnum }[];
  selectedValue?: string;
  onPressFn: (value: RecurringBuyTypeEnum) => void;
}

/** The frequencies to choose from, each with what it means. */
export function RecurringBuyMenuItems({
  menuItems,
  selectedValue = '',
  onPressFn,
}: RecurringBuyMenuItemsProps) {
  const styles = useStyles();
  const { general, trade_screen } = useActTranslations();
  return menuItems.map(({ label, value }) => (
    <AnimatedRipple
      key={value}
      role="button"
      aria-label={undefined}
      aria-current={value === selectedValue}
      scaleOnPress={false}
      testID={testIDs.MENU_ITEM}
      style={[styles.row, value === selectedValue && styles.selected]}
      onPress={() => onPressFn(value)}
    >
      <View style={styles.title}>
        <ZUITextView variant="Sub3-Semi">{label}</ZUITextView>
        {NEW_ONES.includes(value) && <ZelBadge text={general.new_tag} tone="secondary" />}
      </View>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {trade_screen.dropdown_text.frequency_captions[value]}
      </ZUITextView>
    </AnimatedRipple>
  ));
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  row: {
    minHeight: 52,
    justifyContent: 'center',
    paddingHorizontal: spacing.s3,
    borderRadius: radius.m,
  },
  selected: { backgroundColor: '#738ab71a' },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
}));
