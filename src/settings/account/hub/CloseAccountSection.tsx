import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { numbered } from '@/services/analytics/eventTable';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentProduct } from '@/store/user/selectors';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ic_close_account } from './icons';

const testIds = addPackage({ BUTTON: 'close_account_button' });

const CLOSING_CLICK = (product: string) =>
  [
    'account_closing_clicks',
    'settings_personal_details_account_closing_click',
    numbered(product),
    'Account closing (delete account) button',
  ] as const;

/** The way out, and back while the account isn't closed yet. */
export function CloseAccountSection() {
  const { navigate } = useAppNavigation();
  const texts = useTranslations().settings_screen.close_account_section;
  const styles = useStyles();
  const product = useAppSelector(selectCurrentProduct);
  const handleCloseAccountNavigation = () => {
    logAnalytics(CLOSING_CLICK(product));
    navigate(Routes.CLOSE_ACCOUNT);
  };
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      hitSlop={20}
      scale={0.95}
      showRipple={false}
      testID={testIds.BUTTON}
      style={styles.row}
      onPress={handleCloseAccountNavigation}
    >
      <ZUIIcon source={ic_close_account} size={15} />
      <ZUITextView upperCase variant="Label4-Wide" color="R02">
        {texts.title_caption}
      </ZUITextView>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingVertical: spacing.s3,
  },
}));
