/*
 * Shows an order's status as a coloured chip. The status string is the key to two lookups, one for
 * the pair of colours and one for the translated text, so a new status needs an entry in the texts
 * and, if it shouldn't look like waiting, one in the looks.
 */
import { View } from 'react-native';

import { OrderStatusEnum } from '@/constants/money';
import { useActTranslations } from '@/localisation/context';
import { orderStatusTestIDs } from '@/trade/security/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { type ColorName, textScaling } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

type Look = [background: ColorName, text: ColorName];
const DONE: Look = ['GR01', 'GR02'];
const WAITING: Look = ['G03', 'G04'];
/**
 * Partial, so that the type admits a status without a look and the fallback stays necessary.
 */
const looks: Partial<Record<string, Look>> = {
  [OrderStatusEnum.EXECUTED]: DONE,
  [OrderStatusEnum.EXERCISED]: DONE,
  [OrderStatusEnum.CANCELLED]: ['R01', 'R02'],
  [OrderStatusEnum.FAILED]: ['B05', 'B03'],
  [OrderStatusEnum.SUBMITTED]: ['primaryContainerLow', 'B07'],
};

interface OrderStatusProps {
  status: string;
  testID?: string;
}

/** How far an order is. */
export function OrderStatus({
  status,
  testID = orderStatusTestIDs.ORDER_STATUS,
}: OrderStatusProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const texts: Record<string, string> = useActTranslations().general.order_status_value_text;
  // PENDING, SCHEDULED and the partly filled states have no entry and take the waiting colours.
  const [background, color] = looks[status] ?? WAITING;
  return (
    <View style={[styles.chip, { backgroundColor: colors[background] }]}>
      <ZUITextView
        variant="Caption1-Semi"
        color={color}
        numberOfLines={1}
        maxFontSizeMultiplier={textScaling.controlLabel}
        testID={testID}
      >
        {texts[status]}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  chip: { paddingHorizontal: spacing.s1, paddingVertical: 2, borderRadius: spacing.s1 },
}));
