/*
 * A row with a caret, a title and a percentage that folds out to show its children. Each row keeps
 * its own open state, so several in a list can be open at once. The parent supplies the row's
 * position and can listen for toggles, but it can't open or close a row from outside.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { getNumberWithPercentSign } from '@/localisation/amounts';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import type { ColorName } from '@/ui/theme/tokens';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';
import { SummaryText } from '@/wealth/create/summary/SummaryText';

interface PortFolioDropdownProps {
  /**
   * Zero-based, and used with `numCompositions` only to leave out the line under the last row.
   */
  index: number;
  numCompositions: number;
  isThemeDark?: boolean;
  /**
   * Only 'LANDING' has an effect: it gives the header more space at the top.
   */
  parentComponent?: string;
  title: string;
  titlePercentage?: number;
  titleRightColor?: ColorName;
  titleStyle?: StyleProp<TextStyle>;
  /** On opening and on closing. */
  onSectionToggle?: () => void;
  children: ReactNode;
}

/** A fund and its share, which opens to describe it. */
export function PortFolioDropdown(props: PortFolioDropdownProps) {
  const { index, numCompositions, isThemeDark, parentComponent, onSectionToggle } = props;
  // `isThemeDark` forces the dark theme on these styles. Without it no theme is passed, so false
  // doesn't force the light one.
  const styles = useStyles({ theme: isThemeDark ? darkTheme : undefined });
  const [isOpen, setOpen] = useState(false);
  // The callback gets no argument, so a listener can't tell opening from closing by the call
  // itself.
  const toggle = () => {
    setOpen(!isOpen);
    onSectionToggle?.();
  };
  // An open row has a background in place of a line. Of three closed rows, those at 0 and 1 get
  // the line, as 2 < 3 - 1 is false. The children are mounted only while open, so any state of
  // theirs is lost on closing.
  return (
    <View style={isOpen ? styles.open : index < numCompositions - 1 && styles.separated}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        aria-expanded={isOpen}
        scaleOnPress={false}
        throttleTime={0}
        style={[styles.header, parentComponent === 'LANDING' && styles.landing]}
        onPress={toggle}
      >
        <ZUIIcon source={isOpen ? CaretUp : CaretDown} size={12} color="B07" />
        <SummaryText style={[styles.title, props.titleStyle]}>{props.title}</SummaryText>
        <SummaryText variant="subtitle3" color={props.titleRightColor} style={styles.share}>
          {getNumberWithPercentSign(props.titlePercentage)}
        </SummaryText>
      </AnimatedRipple>
      {isOpen && <View style={styles.description}>{props.children}</View>}
    </View>
  );
}

/**
 * The automatic left margin pushes the percentage to the right edge, however short the title is.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  open: { backgroundColor: colors.B06 },
  separated: { borderBottomWidth: 1, borderBottomColor: colors.B05 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, padding: spacing.s4 },
  landing: { paddingTop: spacing.s6 },
  title: { width: '70%', flexShrink: 1 },
  share: { marginLeft: 'auto' },
  description: { paddingLeft: spacing.s10, paddingRight: spacing.s4, paddingBottom: spacing.s4 },
}));
