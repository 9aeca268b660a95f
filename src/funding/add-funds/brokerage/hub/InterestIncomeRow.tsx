import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ActRoutes } from '@/constants/routes';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { currencySign, formatFigure } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { fetchMonthlyInterestEarningData } from '@/store/trade-account/cashThunks';
import { selectMonthlyInterest } from '@/store/trade-account/selectors';
import { selectIsInterestIncomeOptedIn } from '@/store/user/selectors';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

/** The interest earned so far, which leads to its dashboard; before opting in, the way to the offer. */
export function InterestIncomeRow() {
  const styles = useStyles();
  const split = useSplit();
  const texts = useActTranslations().manage_funds_screen;
  const { navigate } = useAppNavigation();
  const isOptedIn = useAppSelector(selectIsInterestIncomeOptedIn);
  const interest = useAppSelector(selectMonthlyInterest);
  useStoreLoad(fetchMonthlyInterestEarningData(), {
    isEnabled: Boolean(isOptedIn),
    refreshOnFocus: true,
  });
  const earned = interest ? currencySign.USD + formatFigure(interest.totalEarnings) : '–';

  return (
    <AnimatedRipple
      role="link"
      aria-label={undefined}
      scaleOnPress={false}
      testID={testIds.INTEREST_INCOME_ROW}
      style={styles.row}
      onPress={() =>
        navigate(
          isOptedIn ? ActRoutes.INTEREST_INCOME_DASHBOARD : ActRoutes.INTEREST_INCOME_DETAILS,
        )
      }
    >
      <View style={split.row}>
        <View style={[split.start, styles.label]}>
          <ZUITextView variant="Body2-Reg" testID={testIds.INTEREST_INCOME_LABEL}>
            {texts.interest_income_text}
          </ZUITextView>
          {!isOptedIn && (
            <ZelBadge
              tone="secondary"
              text={texts.new_tag}
              style={styles.tag}
              testID={testIds.INTEREST_INCOME_NEW_TAG}
            />
          )}
        </View>
        <ZUITextView
          variant="Sub3-Semi"
          color={isOptedIn ? 'B01' : 'B07'}
          testID={testIds.INTEREST_INCOME_VALUE}
        >
          {isOptedIn ? earned : texts.start_earning_cta}
        </ZUITextView>
      </View>
      <ZUIIcon source={CaretRight} size={16} color="B04" />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingVertical: spacing.s2,
    paddingHorizontal: spacing.s4,
    borderTopWidth: 1,
    borderColor: colors.B06,
    outlineOffset: -2,
  },
  label: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.s2,
  },
  tag: { alignSelf: 'center' },
}));
