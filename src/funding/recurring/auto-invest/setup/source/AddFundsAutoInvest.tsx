import { useState } from 'react';
import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import type { PaymentMethod } from '@/funding/recurring/auto-invest/setup/paymentMethod';
import { addFundsScreenTestIDs as ids } from '@/funding/recurring/auto-invest/setup/testIds';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { makeStyles } from '@/ui/theme/useTheme';

import { CardHeader } from './CardHeader';
import type { getPaymentMethods } from './getPaymentMethods';
import type { SourceListProps } from './SourceListProps';

interface AddFundsAutoInvestProps extends SourceListProps {
  methods: ReturnType<typeof getPaymentMethods>;
  selectedMethod: PaymentMethod;
}

/** A card for each payment method; that of the chosen source is open at first. */
export function AddFundsAutoInvest({
  methods,
  selectedMethod,
  selectedId,
  ...list
}: AddFundsAutoInvestProps) {
  const styles = useStyles();
  const [openMethod, setOpenMethod] = useState<PaymentMethod | null>(selectedMethod);
  return (
    <View testID={ids.CONTAINER}>
      <View style={styles.cards} testID={ids.PAYMENT_CATEGORY_CARDS_CONTAINER}>
        {methods.map(({ key, title, badgeText, component: Sources }) => {
          const isOpen = key === openMethod;
          return (
            <View key={key} style={styles.card}>
              <AnimatedRipple
                role="button"
                aria-label={undefined}
                aria-expanded={isOpen}
                scaleOnPress={false}
                throttleTime={0}
                style={styles.header}
                testID={ids.PAYMENT_CATEGORY_CARD_HEADER}
                onPress={() => setOpenMethod(isOpen ? null : key)}
              >
                <CardHeader
                  title={title}
                  badgeText={badgeText}
                  icon={
                    <ZUIIcon
                      source={isOpen ? CaretUp : CaretDown}
                      size={16}
                      color="materialOnSurfaceVariant"
                    />
                  }
                />
              </AnimatedRipple>
              <ZUICollapsibleView expanded={isOpen} style={styles.content}>
                <Sources {...list} selectedId={key === selectedMethod ? selectedId : undefined} />
              </ZUICollapsibleView>
            </View>
          );
        })}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  cards: { gap: spacing.s3 },
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialSurfaceBright,
  },
  header: { padding: spacing.s4 },
  content: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s4 },
}));
