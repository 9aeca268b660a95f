import { Fragment, useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { forgetAct, isCustomerStep } from '@/app/navigation/customerStep';
import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectHasSentTwice } from '@/store/ui/selectors';
import { setHasSentTwice } from '@/store/ui/slice';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { onBackPress } from '@/ui/hooks/backPress';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { makeStyles } from '@/ui/theme/useTheme';

/** In milliseconds. A layer that opens so soon after the notice has the outcome on it. */
const MOMENT = 1000;
let appearedAt = 0;

interface SentTwiceNoticeProps {
  /** Above the screens stands another one, which is read out. */
  isOnLayer?: boolean;
}

/**
 * Says that what was sent again counts once. Whoever wanted it twice must know, so it stays until they close it or go on
 * from there, and takes room of its own instead of lying over something that can be pressed. It stands above the
 * screens, and again on each layer that covers them.
 */
export function SentTwiceNotice(props: SentTwiceNoticeProps) {
  const isShown = useAppSelector(selectHasSentTwice);
  return isShown && <Notice {...props} />;
}

function Notice({ isOnLayer = false }: SentTwiceNoticeProps) {
  const dispatch = useAppDispatch();
  const { general, unknown_outcome } = useTranslations();
  const { top } = useSafeAreaInsets();
  const styles = useStyles();
  const Frame = isOnLayer ? Fragment : Announced;

  useEffect(() => {
    const endWithStep = () => {
      if (isCustomerStep()) dispatch(setHasSentTwice(false));
    };
    if (isOnLayer) {
      const hasOutcome = Date.now() - appearedAt < MOMENT;
      return () => {
        if (hasOutcome) endWithStep();
      };
    }

    appearedAt = Date.now();
    // That was the press that has sent it.
    forgetAct();
    let page = navigationRef.getCurrentRoute()?.key;
    const stopFollowing = navigationRef.addListener('state', () => {
      const next = navigationRef.getCurrentRoute();
      // That page comes and goes with the line.
      if (next?.key === page || next?.name === Routes.NO_INTERNET_CONNECTION) return;
      page = next?.key;
      endWithStep();
    });
    // Without any, only the navigator would hear of the phone's back button.
    const stopListening = onBackPress(() => false);
    return () => {
      stopFollowing();
      stopListening();
    };
  }, [dispatch, isOnLayer]);

  return (
    // Lies over the room that each page leaves for the status bar.
    <View style={[styles.area, { paddingTop: top, marginBottom: -top }]}>
      <Frame>
        <ZUIBanner
          showInfoIcon
          type="warning"
          text={unknown_outcome.sent_twice}
          RightComponent={
            <ZUIIconButton
              icon={Cancel}
              size={16}
              iconColor="B03"
              aria-label={general.close_cta}
              style={styles.close}
              onPress={() => dispatch(setHasSentTwice(false))}
            />
          }
          style={styles.banner}
        />
      </Frame>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  area: { zIndex: 1, backgroundColor: colors.G03 },
  banner: { borderRadius: 0 },
  close: { margin: -spacing.s2, padding: spacing.s2 },
}));
