/*
 * Stacks lines in an accessible list, each with an optional dot, and leaves the drawing of plain
 * strings to the caller's `renderText`.
 */
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface BulletPointsProps {
  /** Texts, or lines that the caller drew: with a link, say. */
  points: readonly ReactNode[];
  showBullets?: boolean;
  color: string;
  /**
   * Space between lines, not above the first: three lines with a gap of 4 get top margins of 0, 4
   * and 4.
   */
  gap?: number;
  style?: StyleProp<ViewStyle>;
  renderText: (text: string) => ReactNode;
}

/** Lines with a small dot each. */
export function BulletPoints({
  points,
  showBullets = true,
  color,
  gap = 0,
  style,
  renderText,
}: BulletPointsProps) {
  return (
    <View role="list" style={style}>
      {points.map((point, index) => (
        <View
          key={index}
          role="listitem"
          style={{ flexDirection: 'row', marginTop: index === 0 ? 0 : gap }}
        >
          {showBullets && <View style={[styles.bullet, { backgroundColor: color }]} />}
          <View style={styles.text}>
            {typeof point === 'string' ? renderText(point) : <Fragment>{point}</Fragment>}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * A radius of half the 5 point side makes the dot round.
 */
const styles = {
  bullet: { width: 5, height: 5, borderRadius: 2.5, marginTop: 6, marginRight: 8 },
  text: { flex: 1 },
} as const;
