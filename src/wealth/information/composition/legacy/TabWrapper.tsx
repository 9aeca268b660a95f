import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';

import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles } from '@/ui/theme/useTheme';
import { FIRST_ROWS } from '@/wealth/information/composition/compositionLists';
import { LastUpdatedText } from '@/wealth/information/composition/LastUpdatedText';
import { ViewMoreButton } from '@/wealth/information/composition/ViewMoreButton';
import type { PortfolioDataScope } from '@/wealth/information/scopes';

export interface TabFrameProps {
  portfolioType?: string;
  scope?: PortfolioDataScope;
  isThemeDark?: boolean;
  lastUpdatedDate?: string;
  /** The body stands in a card, and leaves the scrolling to the page around that. */
  fromCompositionCard?: boolean;
}

interface TabWrapperProps extends TabFrameProps {
  listLength?: number;
  /** Draws the body with so many rows. */
  children: (limit: number) => ReactNode;
}

/** The frame of a tab's body: its first rows, a way to the rest, and the date of the figures. */
export function TabWrapper({ listLength = 0, children, ...frame }: TabWrapperProps) {
  const styles = useStyles();
  const [limit, setLimit] = useState(FIRST_ROWS);
  return (
    <ThemeScope isDark={frame.isThemeDark}>
      <ScrollView
        scrollEnabled={!frame.fromCompositionCard}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {children(limit)}
        {listLength > FIRST_ROWS && (
          <ViewMoreButton
            listLength={listLength}
            portfolioType={frame.portfolioType}
            scope={frame.scope}
            handleClick={setLimit}
          />
        )}
        <LastUpdatedText lastUpdatedDate={frame.lastUpdatedDate} style={styles.date} />
      </ScrollView>
    </ThemeScope>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { padding: spacing.s4 },
  date: { marginVertical: spacing.s6 },
}));
