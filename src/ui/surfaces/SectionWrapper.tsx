import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { Information } from '@/forms-charts/icons/Information';
import { useTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ZUICollapsibleView } from './ZUICollapsibleView';
import { ZUIIcon } from './ZUIIcon';

interface SectionWrapperProps {
  title: string;
  children?: ReactNode;
  /** Stands under the title, also while the section is closed. */
  headerBottomComponent?: ReactNode;
  collapsible?: boolean;
  expandedByDefault?: boolean;
  /** Gets the state that the section is about to take. */
  onExpandClick?: (willExpand: boolean) => void;
  /** Brings an information icon after the title. */
  onToolipPress?: () => void;
  /** Of the header. */
  testID?: string;
  titleTestID?: string;
}

/** A card with a title that opens and closes it. */
export function SectionWrapper({
  title,
  children,
  headerBottomComponent,
  collapsible = true,
  expandedByDefault = true,
  onExpandClick,
  onToolipPress,
  testID,
  titleTestID,
}: SectionWrapperProps) {
  const styles = useStyles();
  const { general } = useTranslations();
  const [isExpanded, setExpanded] = useState(expandedByDefault);
  const toggle = () => {
    onExpandClick?.(!isExpanded);
    setExpanded(!isExpanded);
  };
  const quiet = { showRipple: false, scaleOnPress: false, throttleTime: 0 };
  return (
    <View style={styles.card}>
      {/* A button may hold no other, so to keyboards and screen readers the chevron is the button. */}
      <AnimatedRipple
        {...quiet}
        role="none"
        aria-label={undefined}
        accessible={false}
        tabIndex={-1}
        hitSlop={16}
        testID={testID}
        onPress={collapsible ? toggle : undefined}
      >
        <View style={styles.row}>
          <View style={styles.titleRow}>
            <ZUITextView
              role="heading"
              variant="Label2-Wide"
              upperCase
              testID={titleTestID}
              style={styles.title}
            >
              {title}
            </ZUITextView>
            {onToolipPress && (
              <AnimatedRipple
                role="button"
                aria-label={`${general.learn_more_cta}: ${title}`}
                borderless
                showRipple={false}
                hitSlop={20}
                onPress={() => onToolipPress()}
              >
                <ZUIIcon source={Information} size={12} color="B07" />
              </AnimatedRipple>
            )}
          </View>
          {collapsible && (
            <AnimatedRipple
              {...quiet}
              role="button"
              aria-label={title}
              aria-expanded={isExpanded}
              onPress={toggle}
            >
              <ZUIIcon source={isExpanded ? CaretUp : CaretDown} size={16} color="B07" />
            </AnimatedRipple>
          )}
        </View>
        {headerBottomComponent}
      </AnimatedRipple>
      <ZUICollapsibleView expanded={isExpanded || !collapsible} style={styles.body}>
        {children}
      </ZUICollapsibleView>
    </View>
  );
}

const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
    padding: spacing.s4,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4 },
  titleRow: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  title: { flexShrink: 1 },
  body: { paddingTop: spacing.s4 },
}));
