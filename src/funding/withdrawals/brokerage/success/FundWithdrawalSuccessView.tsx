import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { dropRoutes } from '@/app/navigation/dropRoutes';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { TIMEOUT_DURATION } from '@/constants/limits';
import { ActRoutes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { fill } from '@/forms-charts/icons/phosphor/check-circle';
import { useTranslations } from '@/localisation/context';
import { addPackage } from '@/ui/testIds';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({
  SUCCESS_TEXT: 'success_text',
  SUCCESS_CAPTION: 'success_caption',
});

const Success = createIcon(fill, phosphor);

/** Stays for a moment, and then gives way to the transfer history. */
export function FundWithdrawalSuccessView() {
  const styles = useStyles();
  const { isWealthTransfer } = useParams(ActRoutes.FUND_WITHDRAWAL_SUCCESS);
  const texts = useTranslations().fund_withdrawal_success_screen;
  const navigation = useAppNavigation();

  const forgetForm = useEffectEvent(() =>
    navigation.dispatch(dropRoutes(ActRoutes.FUND_WITHDRAWAL, ActRoutes.FUND_WITHDRAWAL_REASON)),
  );
  useEffect(() => forgetForm(), []);

  const { replace } = navigation;
  const openHistory = useEffectEvent(() => replace(ActRoutes.TRANSFER_HISTORY));
  // A link or a notification may open another screen meanwhile, which mustn't be replaced.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const timer = setTimeout(() => openHistory(), TIMEOUT_DURATION.FUND_WITHDRAWAL_SUCCESS_SCREEN);
    return () => clearTimeout(timer);
  }, [isFocused]);

  return (
    <View role="status" style={styles.page}>
      <ZUIIcon source={Success} size={100} color="GR02" />
      <ZUITextView variant="Price4-Reg" testID={testIds.SUCCESS_CAPTION} style={styles.text}>
        {texts.success_caption}
      </ZUITextView>
      <ZUITextView color="B03" testID={testIds.SUCCESS_TEXT} style={styles.text}>
        {isWealthTransfer ? texts.transfer_success_text : texts.success_text}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    padding: spacing.s8,
  },
  text: { textAlign: 'center' },
}));
