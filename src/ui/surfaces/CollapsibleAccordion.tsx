import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { darkTheme, ThemeProvider } from '@/ui/theme/useTheme';

import { ZUICollapsibleView } from './ZUICollapsibleView';
import { ZUIDivider } from './ZUIDivider';
import { ZUIIcon } from './ZUIIcon';

interface Section {
  title?: ReactNode;
  content: ReactNode;
}

interface CollapsibleAccordionProps<T extends Section> {
  data: readonly T[];
  renderCustomHeader?: (section: T, isOpen: boolean) => ReactNode;
  /** Gets the positions of the sections that are open now. */
  onChange?: (openSections: number[]) => void;
  /** It stands on a dark surface. */
  isThemeDark?: boolean;
  /** Colour of a header while it is pressed. */
  underlayColor?: string;
  lineBreakAfterHeader?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Sections that open and close under their headers. */
export function CollapsibleAccordion<T extends Section>({
  data,
  renderCustomHeader,
  onChange,
  isThemeDark = false,
  underlayColor,
  lineBreakAfterHeader = true,
  style,
  testID,
}: CollapsibleAccordionProps<T>) {
  const [open, setOpen] = useState<number[]>([]);
  const toggle = (index: number) => {
    const next = open.includes(index) ? open.filter((one) => one !== index) : [...open, index];
    setOpen(next);
    onChange?.(next);
  };
  const sections = data.map((section, index) => {
    const isOpen = open.includes(index);
    return (
      <View key={index}>
        <AnimatedRipple
          role="button"
          aria-label={undefined}
          aria-expanded={isOpen}
          scaleOnPress={false}
          throttleTime={0}
          rippleColor={underlayColor}
          onPress={() => toggle(index)}
        >
          {renderCustomHeader?.(section, isOpen) ?? (
            <View
              style={{ flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 16 }}
            >
              <ZUITextView variant="Sub3-Semi" style={{ flex: 1 }}>
                {section.title}
              </ZUITextView>
              <ZUIIcon
                source={CaretDown}
                size={16}
                color="B07"
                style={isOpen && { transform: [{ rotate: '180deg' }] }}
              />
            </View>
          )}
        </AnimatedRipple>
        {lineBreakAfterHeader && <ZUIDivider />}
        <ZUICollapsibleView expanded={isOpen}>{section.content}</ZUICollapsibleView>
      </View>
    );
  });
  const list = (
    <View testID={testID} style={style}>
      {sections}
    </View>
  );
  return isThemeDark ? <ThemeProvider theme={darkTheme}>{list}</ThemeProvider> : list;
}
