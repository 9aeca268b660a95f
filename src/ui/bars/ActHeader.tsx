import { useIsFocused } from '@react-navigation/native';
import { StatusBar, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/arrow-left';
import { DevMenuButton } from '@/ui/press/DevMenuButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { darkTheme, makeStyles, ThemeProvider } from '@/ui/theme/useTheme';

import { useBackLabel } from './useBackLabel';
import { useTopInset } from './useTopInset';

const actHeaderTestIDs = addPackage({ BACK_BUTTON: 'back_button', TITLE: 'title' });

const Back = createIcon(regular, phosphor);

interface ActHeaderProps {
  title?: string;
  /** In place of going back one screen. */
  goBack?: () => void;
  testID?: string;
}

/** The plain navy header of a brokerage screen. */
export function ActHeader({ title, goBack, testID }: ActHeaderProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const backLabel = useBackLabel();
  const paddingTop = useTopInset();
  return (
    <ThemeProvider theme={darkTheme}>
      {isFocused && <StatusBar translucent barStyle="light-content" />}
      <View testID={testID} style={[styles.header, { paddingTop }]}>
        <View style={styles.row}>
          <ZUIIconButton
            icon={Back}
            iconColor="B01"
            aria-label={backLabel}
            testID={actHeaderTestIDs.BACK_BUTTON}
            rippleRadius={16}
            hitSlop={16}
            scaleOnPress={false}
            onPress={goBack ?? (() => navigation.goBack())}
          />
          <ZUITextView
            role="heading"
            variant="Label2-Wide"
            upperCase
            numberOfLines={3}
            maxFontSizeMultiplier={textScaling.controlLabel}
            testID={actHeaderTestIDs.TITLE}
            style={styles.title}
          >
            {title}
          </ZUITextView>
          <DevMenuButton />
        </View>
      </View>
    </ThemeProvider>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  header: { width: '100%', backgroundColor: colors.header },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    minHeight: 48,
    paddingHorizontal: spacing.s4,
  },
  title: { flex: 1 },
}));
