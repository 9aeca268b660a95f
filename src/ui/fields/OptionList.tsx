import { useEffect, useRef } from 'react';
import { Platform, ScrollView, type View } from 'react-native';

import { Check } from '@/forms-charts/icons/Check';
import { CheckMark } from '@/ui/controls/CheckMark';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { Option } from './options';

interface OptionListProps<Value> {
  label?: string;
  options: readonly Option<Value>[];
  chosen: readonly Value[];
  isMultiple?: boolean;
  onChoose: (value: Value) => void;
}

/** The answers in the menu of a field. */
export function OptionList<Value>({
  label,
  options,
  chosen,
  isMultiple = false,
  onChoose,
}: OptionListProps<Value>) {
  const styles = useStyles();
  const role = isMultiple ? 'checkbox' : 'radio';
  const start = useRef<View>(null);
  useEffect(() => {
    // The arrow keys go on from here.
    if (Platform.OS === 'web') start.current?.focus();
  }, []);
  const first = Math.max(
    options.findIndex(({ value }) => chosen.includes(value)),
    0,
  );
  return (
    <ScrollView>
      <RadioGroup aria-label={label} isMultiple={isMultiple}>
        {options.map((option, index) => {
          const isChosen = chosen.includes(option.value);
          return (
            <AnimatedRipple
              key={index}
              ref={index === first ? start : undefined}
              role={role}
              aria-label={option.label}
              aria-checked={isChosen}
              disabled={option.disabled}
              scaleOnPress={false}
              throttleTime={0}
              style={[styles.option, isChosen && styles.chosen]}
              onPress={() => onChoose(option.value)}
            >
              {isMultiple && <CheckMark checked={isChosen} disabled={option.disabled} />}
              <ZUITextView
                variant={isChosen ? 'Sub3-Semi' : 'Body2-Reg'}
                color={option.disabled ? 'B04' : 'B01'}
                style={styles.text}
              >
                {option.label}
              </ZUITextView>
              {isChosen && !isMultiple && <ZUIIcon source={Check} size={16} color="B07" />}
            </AnimatedRipple>
          );
        })}
      </RadioGroup>
    </ScrollView>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  option: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s2,
    paddingHorizontal: spacing.s3,
    // Inside, since the menu cuts off what lies outside.
    outlineOffset: -2,
  },
  chosen: { backgroundColor: colors.primaryContainerLow },
  text: { flex: 1 },
}));
