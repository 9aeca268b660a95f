import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import type { Category } from '@/wealth/catalogue/store/records';

interface AccordionSectionsProps {
  categories: readonly Category[];
  /** Keys of those that show their portfolios */
  open: readonly string[];
  onToggle: (key: string) => void;
  renderCustomHeader: (category: Category, isOpened: boolean, index: number) => ReactNode;
  renderContent: (category: Category) => ReactNode;
}

/** The catalogue's categories under one another. A link can open one of them, so the list knows which are open. */
export const AccordionSections = ({
  categories,
  open,
  onToggle,
  renderCustomHeader,
  renderContent,
}: AccordionSectionsProps) =>
  categories.map((category, index) => {
    const { key } = category;
    const isOpened = open.includes(key);
    return (
      <View key={key}>
        <AnimatedRipple
          role="button"
          aria-label={undefined}
          aria-expanded={isOpened}
          scaleOnPress={false}
          throttleTime={0}
          onPress={() => onToggle(key)}
        >
          {renderCustomHeader(category, isOpened, index)}
        </AnimatedRipple>
        <ZUICollapsibleView expanded={isOpened}>{renderContent(category)}</ZUICollapsibleView>
      </View>
    );
  });
