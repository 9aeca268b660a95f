import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectHasSentTwice } from '@/store/ui/selectors';
import { setHasSentTwice } from '@/store/ui/slice';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { makeStyles } from '@/ui/theme/useTheme';

/**
 * Says above the screens that what was sent again counts once. Whoever wanted it twice must know, so it stays until it is
 * closed, and takes room of its own instead of lying over something that can be pressed.
 */
export function SentTwiceNotice() {
  const dispatch = useAppDispatch();
  const { general, unknown_outcome } = useTranslations();
  const isShown = useAppSelector(selectHasSentTwice);
  const { top } = useSafeAreaInsets();
  const styles = useStyles();
  if (!isShown) return null;
  return (
    // Lies over the room that each screen below leaves for the status bar.
    <View style={[styles.area, { paddingTop: top, marginBottom: -top }]}>
      <Announced>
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
      </Announced>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  area: { zIndex: 1, backgroundColor: colors.G03 },
  banner: { borderRadius: 0 },
  close: { margin: -spacing.s2, padding: spacing.s2 },
}));
