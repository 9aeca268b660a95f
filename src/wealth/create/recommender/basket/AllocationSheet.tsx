/*
 * Opens a popup with a keypad on which the share of one basket entry is typed, saved or removed.
 * The outer component handles visibility and passes the rest on to the input inside, which keeps
 * the typed digits in local state. Nothing leaves the sheet until save or remove is pressed, and
 * closing it is up to the caller.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NumpadOld } from '@/forms-charts/keypad/NumpadOld';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { Announced } from '@/ui/feedback/Announced';
import { InfoPopup } from '@/ui/modals/InfoPopup';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { spacing } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';
import { WHOLE } from '@/wealth/catalogue/store/basketEntries';
import type { RecommendedPortfolio } from '@/wealth/catalogue/store/records';
import { RecText } from '@/wealth/create/recommender/RecText';

interface ShareInputProps {
  entry: RecommendedPortfolio;
  /** Percent that the other entries leave. */
  room: number;
  /**
   * May receive 0 for an entry that is in the basket, so the caller must decide what a zero share
   * means.
   */
  onConfirm: (share: number) => void;
  onRemove: () => void;
}

/**
 * The two props added here are taken out by AllocationSheet; what is left matches ShareInputProps
 * and is spread into ShareInput.
 */
interface AllocationSheetProps extends ShareInputProps {
  isVisible: boolean;
  onDismiss: () => void;
}

/** Takes an entry's share in whole percent. */
export function AllocationSheet({ isVisible, onDismiss, ...input }: AllocationSheetProps) {
  const { isDark } = useTheme();
  return (
    <InfoPopup
      visible={isVisible}
      theme={isDark ? 'dark' : 'light'}
      caption={input.entry.title}
      onDismiss={onDismiss}
    >
      <ShareInput {...input} />
    </InfoPopup>
  );
}

/** Shows the present share until the first key, which begins a new number. */
function ShareInput({ entry, room, onConfirm, onRemove }: ShareInputProps) {
  const { isDark, colors } = useTheme();
  const texts = useTranslations().recommender_result.allocation_sheet;
  // Undefined means that no key has been pressed yet, which also gives the number its paler tone.
  // The state starts afresh only when the component is mounted anew, so a caller that reuses the
  // sheet for another entry has to change its key.
  const [typed, setTyped] = useState<string>();
  // For an entry at 40, share is 40 before any key and 25 once the keypad has reported "25".
  const share = Number(typed ?? entry.allocationPercentage);
  // The room is a hint and not a limit: the keypad accepts values up to WHOLE, so the total can
  // pass it for a while as several shares are changed in turn. With a room of 0 or less the other
  // text is shown. Remove is absent for an entry that is already out, and saving such an entry
  // needs a share other than 0.
  return (
    <View style={styles.sheet}>
      <View style={styles.value}>
        <Announced onlyChanges>
          <RecText variant="headline1" tone={typed === undefined ? 'B03' : 'B01'}>
            {`${share}%`}
          </RecText>
        </Announced>
        <RecText variant="caption1" tone="B03" centered>
          {room > 0 ? interpolate(texts.hint, { share: room }) : texts.full_hint}
        </RecText>
      </View>
      <NumpadOld
        componentTheme={isDark ? 'dark' : 'light'}
        backgroundColor={colors.W02}
        widthPadding={spacing.s6}
        maxValue={WHOLE}
        maxLength={3}
        disableDecimal
        avoidEmpty
        setValue={setTyped}
      />
      <View style={styles.buttons}>
        {!entry.isDisabled && (
          <ZUIButton
            size="medium"
            variant="outlined"
            containerStyle={styles.button}
            onPress={onRemove}
          >
            {texts.remove_cta}
          </ZUIButton>
        )}
        <ZUIButton
          size="medium"
          disabled={entry.isDisabled && share === 0}
          containerStyle={styles.button}
          onPress={() => onConfirm(share)}
        >
          {texts.save_cta}
        </ZUIButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: spacing.s4 },
  value: { alignItems: 'center', gap: spacing.s1 },
  buttons: { flexDirection: 'row', gap: spacing.s2 },
  button: { flex: 1, minWidth: 0 },
});
