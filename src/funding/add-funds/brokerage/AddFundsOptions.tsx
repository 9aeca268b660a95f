import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { COUNTRIES } from '@/constants/countries';
import { ActRoutes } from '@/constants/routes';
import { type Frequency, FREQUENCY_TABS } from '@/funding/add-funds/legacy/tables/tabs';
import { LOG_EVENTS } from '@/funding/add-funds/method/rows/logEvents';
import { useLocale, useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { OptionBox } from './OptionBox';

/** A link, and the sheet that it opens: on to the instructions for a one-time or a regular transfer. */
export function AddFundsOptions() {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { appCountry } = useLocale();
  const texts = useTranslations().funding_instructions.options;
  const [isOpen, open, close] = useBooleanState();
  if (appCountry !== COUNTRIES.SG) return null;

  const choose = (defaultTab: Frequency, title: string) => {
    logAnalytics(LOG_EVENTS.optionClick(title, ActRoutes.ADD_FUNDS));
    close();
    navigate(ActRoutes.ADD_FUNDS_INSTRUCTIONS, { defaultTab });
  };
  return (
    <>
      <ZUITextButton size="small" upperCase={false} containerStyle={styles.link} onPress={open}>
        {texts.open_cta}
      </ZUITextButton>
      <ZUIBottomSheetModal isVisible={isOpen} title={texts.title_text} onDismiss={close}>
        <View style={styles.options}>
          {FREQUENCY_TABS.map(({ key, title }) => (
            <OptionBox key={key} title={texts[key]} onPress={() => choose(key, title)} />
          ))}
        </View>
      </ZUIBottomSheetModal>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  link: { alignSelf: 'center', marginVertical: spacing.s3 },
  options: { gap: spacing.s3 },
}));
