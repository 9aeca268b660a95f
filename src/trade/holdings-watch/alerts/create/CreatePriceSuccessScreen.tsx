import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { CheckCircle } from '@/forms-charts/icons/CheckCircle';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

const SHOWN_FOR = 4000;

/** Gives way to the list of alerts by itself. */
export function CreatePriceSuccessScreen() {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const styles = useStyles();
  const texts = useActTranslations().create_alert_success_screen;
  const { name, sourceScreen } = useParams(ActRoutes.CREATE_PRICE_SUCCESS);

  const showList = useEffectEvent(() => {
    const list = ActRoutes.TARGET_PRICE_ALERT;
    const isListOpen = navigation.getState().routes.some((route) => route.name === list);
    // A list on top of this screen would lead back to it, and it has no button.
    if (isListOpen && sourceScreen !== ActRoutes.STOCK_DETAILS) navigation.navigate(list);
    else navigation.replace(list);
  });
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => showList(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [isFocused]);

  return (
    <ScreenWrapper>
      <View role="status" style={styles.page}>
        <ZUIIcon source={CheckCircle} size={72} color="GR02" />
        <ZUITextView role="heading" variant="Price3-Reg" style={styles.centred}>
          {texts.success_text}
        </ZUITextView>
        <ZUITextView color="B03" style={styles.centred}>
          {interpolate(texts.desc_text, { name })}
        </ZUITextView>
      </View>
    </ScreenWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s4,
    padding: spacing.s8,
  },
  centred: { textAlign: 'center' },
}));
