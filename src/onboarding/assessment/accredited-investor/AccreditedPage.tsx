import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface AccreditedPageProps {
  /** With it the content gets the page's margins too. */
  heading?: { title: string; badge?: ReactNode; description?: string };
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame of every page of the application. */
export function AccreditedPage({ heading, footer, children }: AccreditedPageProps) {
  const styles = useStyles();
  const { title_text } = useTranslations().brand_refresh.accredited_screen;
  return (
    <ZUIPageWrapper navigationBarProps={{ title: title_text }}>
      <ScrollView contentContainerStyle={heading && styles.content}>
        {heading && (
          <>
            <TextView role="heading" variant="Headline-Regular-Md" color="materialOnSurface">
              {heading.title}
            </TextView>
            {heading.badge}
            <TextView
              variant="Body-Regular-Md"
              color="materialOnSurfaceVariant"
              style={styles.description}
            >
              {heading.description}
            </TextView>
          </>
        )}
        {children}
      </ScrollView>
      {footer}
    </ZUIPageWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { flexGrow: 1, gap: spacing.s3, padding: spacing.s4 },
  description: { marginBottom: spacing.s2 },
}));
