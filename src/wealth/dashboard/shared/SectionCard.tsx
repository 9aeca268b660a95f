/*
 * Supplies the card that frames a section and the label and value rows that can fill it. The card
 * puts its title, and an arrow if it can be pressed, above whatever children it is given. Both
 * parts lay out their lines with the same wrapping row style.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

/**
 * The presence of onPress decides three things together: the press itself, the arrow, and whether
 * the card is announced as a link or as a group.
 */
interface SectionCardProps {
  title: string;
  /** Without it the card leads nowhere and has no arrow. */
  onPress?: () => void;
  children?: ReactNode;
  testID?: string;
  titleTestID?: string;
}

/** A section of a portfolio's details. The whole card opens the section's own screen. */
export function SectionCard({ title, onPress, children, testID, titleTestID }: SectionCardProps) {
  const styles = useStyles();
  const split = useSplit();
  return (
    <AnimatedRipple
      role={onPress ? 'link' : 'group'}
      aria-label={undefined}
      onPress={onPress}
      style={styles.card}
      testID={testID}
    >
      <View style={styles.row}>
        <ZUITextView variant="Label2-Wide" upperCase style={split.start} testID={titleTestID}>
          {title}
        </ZUITextView>
        {onPress && <ZUIIcon source={CaretRight} size={16} color="B03" />}
      </View>
      {children}
    </AnimatedRipple>
  );
}

interface SectionRowProps {
  label: string;
  value: string;
  labelTestID?: string;
  valueTestID?: string;
}

/**
 * The value is printed as it comes, so the caller formats it beforehand. It takes the theme's
 * figures style, and the label takes the start of the split.
 */
export function SectionRow({ label, value, labelTestID, valueTestID }: SectionRowProps) {
  const styles = useStyles();
  const split = useSplit();
  const { fonts } = useTheme();
  return (
    <View style={styles.row}>
      <ZUITextView variant="Body2-Reg" style={split.start} testID={labelTestID}>
        {label}
      </ZUITextView>
      <ZUITextView variant="Sub3-Semi" style={fonts.figures} testID={valueTestID}>
        {value}
      </ZUITextView>
    </View>
  );
}

/**
 * The shared row may wrap, so a long title or value can move to a line of its own instead of being
 * squeezed.
 */
const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
    gap: spacing.s3,
    padding: spacing.s4,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s3 },
}));
