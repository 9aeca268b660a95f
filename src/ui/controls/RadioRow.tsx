/*
 * Draws a pressable row with a radio button and either a title with an optional caption or free
 * content. It keeps no selection: `isSelected` comes in, and the press goes out through the props
 * handed on to the ripple. `look` picks both the variant of the title and the styles of the row.
 */
import { View } from 'react-native';

import { useLargeText } from '@/ui/hooks/useLargeText';
import { AnimatedRipple, type AnimatedRippleProps } from '@/ui/press/AnimatedRipple';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ZUIRadioButton, type ZUIRadioButtonProps } from './ZUIRadioButton';

interface RadioRowProps extends Omit<
  AnimatedRippleProps,
  'role' | 'aria-label' | 'aria-checked' | 'variant'
> {
  /** Its texts unless told. */
  'aria-label'?: string;
  isSelected: boolean;
  /** One of a list, a card of its own, or a bare line among the fields of a form. */
  look?: 'row' | 'card' | 'line';
  /**
   * Without it the children take the whole place of the texts and the caption is not drawn. With
   * it they stand after the texts.
   */
  title?: string;
  caption?: string;
  titleTestID?: string;
  /** The radio button stands at the end. */
  isMarkLast?: boolean;
  radioProps?: Pick<ZUIRadioButtonProps, 'borderWidth' | 'testID'>;
}

/** One answer of several with its radio button. The whole row takes the press. */
export function RadioRow({
  isSelected,
  look = 'row',
  title,
  caption,
  titleTestID,
  isMarkLast = false,
  radioProps,
  disabled = false,
  style,
  children,
  ...rest
}: RadioRowProps) {
  const styles = useStyles();
  const split = useSplit();
  const isTextLarge = useLargeText();
  // Only in a `row` does the weight of the title follow the selection. In a `line` it depends on
  // whether there is a caption to stand out from.
  const titles = {
    row: isSelected ? 'Sub3-Semi' : 'Body2-Reg',
    // Long words would break.
    card: isTextLarge ? 'Sub3-Semi' : 'Sub2-Semi',
    line: caption ? 'Sub3-Semi' : 'Body2-Reg',
  } as const;
  // Built once and placed at the start or the end. It gets no press handler here, because the row
  // reports the choice.
  const mark = (
    <ZUIRadioButton
      value=""
      disabled={disabled}
      status={isSelected ? 'checked' : 'unchecked'}
      {...radioProps}
    />
  );
  // The order of the props matters: those before `rest` are defaults that a caller can replace,
  // those after it are fixed by the row. The name joins title and caption, as in "EUR, Euro", and
  // the filter avoids a trailing comma when there is no caption. With children no name is built,
  // so the caller gives one or the content has to speak for itself.
  return (
    <AnimatedRipple
      aria-label={children ? undefined : [title, caption].filter(Boolean).join(', ')}
      scaleOnPress={false}
      throttleTime={0}
      {...rest}
      role="radio"
      aria-checked={isSelected}
      disabled={disabled}
      style={[styles.option, styles[look], isSelected && look !== 'line' && styles.chosen, style]}
    >
      {!isMarkLast && mark}
      {title === undefined ? (
        children
      ) : (
        <View style={split.row}>
          <View style={split.start}>
            <ZUITextView
              testID={titleTestID}
              variant={titles[look]}
              color={disabled ? 'B04' : 'B01'}
            >
              {title}
            </ZUITextView>
            {Boolean(caption) && (
              <ZUITextView variant="Caption1-Reg" color={disabled ? 'B04' : 'B03'}>
                {caption}
              </ZUITextView>
            )}
          </View>
          {children}
        </View>
      )}
      {isMarkLast && mark}
    </AnimatedRipple>
  );
}

/**
 * `card` starts from the theme's card and replaces its padding. The negative `outlineOffset` draws
 * a row's outline inside its edge.
 */
const useStyles = makeStyles(({ card, colors, radius, spacing }) => ({
  option: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  row: {
    minHeight: 56,
    paddingVertical: spacing.s2,
    paddingHorizontal: spacing.s3,
    borderRadius: radius.s,
    outlineOffset: -2,
  },
  card: { ...card, paddingVertical: spacing.s3, paddingHorizontal: spacing.s4 },
  line: { minHeight: 44, paddingVertical: spacing.s2, borderRadius: radius.s },
  chosen: { borderColor: colors.B07, backgroundColor: colors.primaryContainerLow },
}));
