/*
 * Lays out the protection figures of a portfolio in a row, with a sentence below that repeats the
 * key amount in words. The figures arrive as shared values and go to FigureText unread, so this
 * component decides only which of them appear and under which label. One flag,
 * isDownsideProtectedPortfolio, drives all those choices: the labels, the number of points, the
 * sentence and its amount. The caller can hide single points through the two optional styles.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { useTranslations } from '@/localisation/context';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { DetailTooltip } from '@/wealth/dashboard/portfolio-details/explanations/DetailTooltip';
import { RenderBreakWord } from '@/wealth/dashboard/shared/RenderBreakWord';

import { FigureText } from './FigureText';
import { ic_shield_check } from './icons';
import { NoteBox } from './NoteBox';

const testIds = addPackage({
  DATA_CONTAINER: 'data_container',
  DYANAMIC_TEXT: 'DYANAMIC_TEXT',
  LOSS_TEXT: 'loss_text',
  LOSS_VALUE: 'loss_value',
  BUFFER_TEXT: 'buffer_text',
  BUFFER_VALUE: 'buffer_value',
  BUFFER_DATA_VIEW: 'buffer_data_view',
  UPSIDE_TEXT: 'upside_text',
  UPSIDE_VALUE: 'upside_value',
  UPSIDE_DATA_VIEW: 'upside_data_view',
});

interface ProtectedDataPointsProps {
  /** It guarantees a level; any other protected portfolio absorbs the first losses. */
  isDownsideProtectedPortfolio: boolean;
  currUpsideCap: SharedValue<string>;
  bufferValueString: SharedValue<string>;
  bufferKickinString: SharedValue<string>;
  bufferAmountAnimatedString: SharedValue<string>;
  protectedAmountAnimatedString: SharedValue<string>;
  /** The day on which all of this applies. */
  endAnimatedString?: SharedValue<string>;
  /**
   * These styles land on the animated wrapper of a point, so they affect its tooltip, label and
   * value together.
   */
  capDataStyle?: StyleProp<AnimatedStyle<ViewStyle>>;
  bufferKickinDataStyle?: StyleProp<AnimatedStyle<ViewStyle>>;
}

/** How far a protected portfolio could fall and rise on the selected day. */
export function ProtectedDataPoints(props: ProtectedDataPointsProps) {
  const styles = useStyles();
  const texts = useTranslations().portfolio;
  const isDownside = props.isDownsideProtectedPortfolio;
  // Both kinds of portfolio show bufferValueString here; only the label and the tooltip's field
  // differ. There are two ids and no third, so the wrapper of this point gets an undefined testID.
  const loss = {
    field: isDownside ? 'protection' : 'buffer',
    label: isDownside ? texts.protectionText : texts.bufferText,
    value: props.bufferValueString,
    style: undefined,
    ids: [testIds.LOSS_TEXT, testIds.LOSS_VALUE],
  };
  // The ids are read by position: label, value, then wrapper. Changing their order would move the
  // test ids to other elements.
  const kickIn = {
    field: 'buffer_kick_in',
    label: texts.bufferKickInText,
    value: props.bufferKickinString,
    style: props.bufferKickinDataStyle,
    ids: [testIds.BUFFER_TEXT, testIds.BUFFER_VALUE, testIds.BUFFER_DATA_VIEW],
  };
  const upside = {
    field: 'upside_cap',
    label: texts.upsideCapText,
    value: props.currUpsideCap,
    style: props.capDataStyle,
    ids: [testIds.UPSIDE_TEXT, testIds.UPSIDE_VALUE, testIds.UPSIDE_DATA_VIEW],
  };
  // A downside-protected portfolio has no kick-in point, so bufferKickinString and
  // bufferKickinDataStyle have no effect for it.
  const points = isDownside ? [loss, upside] : [loss, kickIn, upside];
  const sentence = isDownside ? texts.protectionTooltipText : texts.bufferTooltipText;
  // The amount is a shared value and cannot be interpolated into a plain string, so the sentence
  // is cut at its placeholder and FigureText is set between the halves. 'Covers {{amount}} of
  // losses' gives 'Covers ' and ' of losses'. The placeholder must be spelled exactly so in each
  // translation, or the second half is undefined.
  const [before, after] = sentence.split('{{amount}}');
  // Cut on each render, but drawn only when endAnimatedString is given.
  const [beforeDate, afterDate] = texts.protectionEndText.split('{{date}}');

  return (
    <View style={styles.block} testID={testIds.DATA_CONTAINER}>
      <View style={styles.points}>
        {points.map(({ field, label, value, style, ids: [labelId, valueId, viewId] }) => (
          <Animated.View key={field} style={[styles.point, style]} testID={viewId}>
            <DetailTooltip field={field} />
            <ZUITextView variant="Caption1-Reg" color="B03" testID={labelId}>
              {label}
            </ZUITextView>
            <FigureText text={value} variant="Sub3-Semi" testID={valueId} />
          </Animated.View>
        ))}
      </View>
      <NoteBox testID={testIds.DYANAMIC_TEXT}>
        <View style={styles.shield}>
          <ZUIIcon source={ic_shield_check} size={12} color="B02" />
        </View>
        <RenderBreakWord str={before} />
        <FigureText
          text={isDownside ? props.protectedAmountAnimatedString : props.bufferAmountAnimatedString}
          variant="Caption1-Semi"
        />
        <RenderBreakWord str={after} />
        {props.endAnimatedString && (
          <>
            <RenderBreakWord str={beforeDate} />
            <FigureText text={props.endAnimatedString} variant="Caption1-Semi" />
            <RenderBreakWord str={afterDate} />
          </>
        )}
      </NoteBox>
    </View>
  );
}

/**
 * flexShrink lets long labels narrow their own point instead of pushing the row past its edge.
 */
const useStyles = makeStyles(({ spacing }) => ({
  block: { gap: spacing.s3 },
  points: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.s2,
    paddingHorizontal: spacing.s3,
  },
  point: { flexShrink: 1, gap: spacing.s1 },
  shield: { marginRight: spacing.s1 },
}));
