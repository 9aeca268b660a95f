import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { ProductEnum } from '@/constants/products';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

interface IntroPageProps {
  title: string;
  product?: ProductEnum;
  /** Of the content. */
  testID?: string;
  /** Stays at the bottom while the content scrolls. */
  button?: { label: string; testID: string; onPress: () => void };
  children: ReactNode;
}

/** The frame of the pages that explain recurring buys. */
export function IntroPage({ title, product, testID, button, children }: IntroPageProps) {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <AnimatedBarWrapper showBackButton title={title} product={product}>
        <View testID={testID} style={styles.content}>
          {children}
        </View>
      </AnimatedBarWrapper>
      {button && (
        <ActionBar>
          <ZUIButton
            uppercase
            size="large"
            testID={button.testID}
            containerStyle={styles.button}
            onPress={button.onPress}
          >
            {button.label}
          </ZUIButton>
        </ActionBar>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { gap: spacing.s6, padding: spacing.s4, paddingBottom: spacing.s8 },
  button: { flex: 1 },
}));
