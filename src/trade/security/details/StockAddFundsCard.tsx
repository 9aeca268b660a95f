import { useEffect } from 'react';
import { View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as cross } from '@/forms-charts/icons/phosphor/x';
import { useActTranslations, useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { STOCK_DETAILS_EVENTS } from '@/services/analytics/tradeSecurity';
import { useAddFundsNavigation } from '@/shared/funding/useAddFundsNavigation';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const Cross = createIcon(cross, phosphor);

/** Answers the buy button of an account that has never been funded. */
export function StockAddFundsCard({ onDismiss }: { onDismiss: () => void }) {
  const styles = useStyles();
  const { general } = useTranslations();
  const texts = useActTranslations().stock_details_screen.funding_nudge_modal;
  const addFunds = useAddFundsNavigation('AddFundsCard');
  useEffect(() => {
    logAnalytics(STOCK_DETAILS_EVENTS.fundingCardLoad());
  }, []);
  return (
    <Announced>
      <View style={styles.card}>
        <View style={styles.row}>
          <ZUITextView variant="Sub3-Semi" style={styles.text}>
            {texts.add_funds_text}
          </ZUITextView>
          <ZUIIconButton
            icon={Cross}
            size={16}
            aria-label={general.close_cta}
            onPress={() => {
              logAnalytics(STOCK_DETAILS_EVENTS.fundingCardDismissClick());
              onDismiss();
            }}
          />
        </View>
        <ZUIButton
          onPress={() => {
            logAnalytics(STOCK_DETAILS_EVENTS.fundingCardAddFundsClick());
            addFunds();
            onDismiss();
          }}
        >
          {texts.add_funds_now_cta}
        </ZUIButton>
      </View>
    </Announced>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  card: {
    gap: spacing.s3,
    padding: spacing.s4,
    borderTopWidth: 1,
    borderColor: colors.B05,
    backgroundColor: colors.B06,
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s4 },
  text: { flex: 1 },
}));
