import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { ThemeScope } from '@/ui/theme/ThemeScope';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';
import { ConfirmButton } from '@/wealth/create/custom/ConfirmButton';
import { SCOPES } from '@/wealth/information/scopes';

import type { ContainerProps } from './ContainerProps';

interface SummaryLayoutProps extends Pick<
  ContainerProps,
  'portfolioType' | 'scope' | 'isThemeDark'
> {
  onSubmit?: () => void;
  children: ReactNode;
}

/** The column of a summary's cards over its button. A landing page has a floating button of its own. */
export function SummaryLayout({
  portfolioType,
  scope,
  isThemeDark,
  onSubmit,
  children,
}: SummaryLayoutProps) {
  const styles = useStyles({ theme: isThemeDark ? darkTheme : undefined });
  const isLanding = scope === SCOPES.PORTFOLIO_DETAILS;
  return (
    <ThemeScope isDark={isThemeDark}>
      <View style={styles.page}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, isLanding && styles.landing]}
        >
          {children}
        </ScrollView>
        {!isLanding && (
          <ConfirmButton
            scope={scope}
            portfolioType={portfolioType}
            onButtonPress={() => onSubmit?.()}
          />
        )}
      </View>
    </ThemeScope>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { padding: spacing.s4 },
  landing: { paddingTop: spacing.s6, paddingBottom: 96 },
}));
