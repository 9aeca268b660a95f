import { useRef } from 'react';
import { type StyleProp, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';

import { NoResultsDrawing } from '@/assets/vectors/NoResultsDrawing';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/magnifying-glass';
import { useActTranslations } from '@/localisation/context';
import { growText } from '@/platform/textSize';
import { Announced } from '@/ui/feedback/Announced';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { type StartFocus, useStartFocus } from './useStartFocus';

export const SearchIcon = createIcon(regular, phosphor);

const FIELD_GREY = '#7E8389';

interface NoStocksFillerProps {
  onBtnPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function NoStocksFiller({ onBtnPress, style }: NoStocksFillerProps) {
  const styles = useStyles();
  const texts = useActTranslations().no_stocks_filler_component;
  return (
    <View style={[styles.block, styles.lowered, style]}>
      <NoResultsDrawing />
      <Announced>
        <ZUITextView variant="Price4-Reg" style={[styles.centred, styles.caption]}>
          {texts.no_stocks_caption}
        </ZUITextView>
      </Announced>
      <ZUITextView variant="Body2-Reg" color="B03" style={styles.centred}>
        {texts.no_stocks_sub_text}
      </ZUITextView>
      <ZUITextButton upperCase onPress={onBtnPress}>
        {texts.discover_cta}
      </ZUITextButton>
    </View>
  );
}

export function SearchDiscoverSection({ onButtonPress }: { onButtonPress: () => void }) {
  const styles = useStyles();
  const texts = useActTranslations().search_screen;
  return (
    <View style={styles.block}>
      <ZUITextView role="heading" variant="Sub2-Semi" style={styles.centred}>
        {texts.discover_lists_caption}
      </ZUITextView>
      <ZUITextView variant="Body2-Reg" color="B03" style={styles.centred}>
        {texts.discover_lists_text}
      </ZUITextView>
      <ZUITextButton upperCase onPress={onButtonPress}>
        {texts.discover_lists_cta}
      </ZUITextButton>
    </View>
  );
}

interface SearchTextInputProps extends TextInputProps, StartFocus {
  containerStyle?: StyleProp<ViewStyle>;
  searchIconColor?: string;
}

/** The search field of the older forms. */
export function SearchTextInput({
  style,
  containerStyle,
  searchIconColor = '#183e8c',
  autoFocus,
  navigation,
  ...inputProps
}: SearchTextInputProps) {
  const styles = useStyles();
  const input = useRef<TextInput>(null);
  useStartFocus(input, { autoFocus, navigation });
  return (
    <View style={[styles.field, containerStyle]}>
      <SearchIcon width={19} color={searchIconColor} />
      <TextInput
        ref={input}
        role="searchbox"
        placeholderTextColor={FIELD_GREY}
        maxFontSizeMultiplier={textScaling.body}
        style={growText([styles.input, style], textScaling.body)}
        {...inputProps}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing, typescale }) => ({
  block: { alignItems: 'center', gap: spacing.s2, paddingHorizontal: spacing.s4 },
  lowered: { marginTop: '30%' },
  caption: { marginTop: spacing.s4 },
  centred: { textAlign: 'center' },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  input: {
    flex: 1,
    minHeight: 44,
    color: FIELD_GREY,
    fontFamily: typescale['Body2-Reg'].fontFamily,
    fontSize: 13,
  },
}));
