import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { MinusHeavy } from '@/forms-charts/icons/MinusHeavy';
import { PlusHeavy as ic_add } from '@/forms-charts/icons/PlusHeavy';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { RowWrapper } from '@/ui/surfaces/RowWrapper';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { Section } from './fields/fields.types';
import { testIds } from './testIds';

const OPENING_DELAY = 400;

interface ItemProps {
  item: Pick<Section, 'title' | 'openSectionByDefault'> & Partial<Pick<Section, 'data'>>;
  /** In place of the rows. */
  children?: ReactNode;
}

/** A part of the personal details that opens at a press. */
export function Item({ item: { title, data = [], openSectionByDefault }, children }: ItemProps) {
  const styles = useStyles();
  const [isExpanded, setExpanded] = useState(false);
  useTimeout(() => setExpanded(true), openSectionByDefault ? OPENING_DELAY : undefined);
  const onExpandClick = () => setExpanded(!isExpanded);
  return (
    <View testID={testIds.FIELDS_CONTAINER}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        aria-expanded={isExpanded}
        scaleOnPress={false}
        throttleTime={0}
        testID={testIds.TITLE_CONTAINER}
        style={styles.title}
        onPress={onExpandClick}
      >
        <ZUITextView upperCase variant="Label4-Wide" style={styles.titleText}>
          {title}
        </ZUITextView>
        <ZUIIcon source={isExpanded ? MinusHeavy : ic_add} size={16} color="B07" />
      </AnimatedRipple>
      <ZUICollapsibleView expanded={isExpanded} style={styles.content}>
        {children ??
          data.map((row, index) => {
            const cells = row.flatMap((cell) => (cell?.visible ? cell : []));
            if (cells.length === 0) return null;
            const items = cells.map(({ label, value }) => ({ label, data: value || '-' }));
            return (
              <View key={index} testID={testIds.SECTION_DATA_CONTAINER}>
                <RowWrapper items={items} />
              </View>
            );
          })}
      </ZUICollapsibleView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  title: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    outlineOffset: -2,
  },
  titleText: { flex: 1 },
  content: { paddingHorizontal: spacing.s4, paddingTop: spacing.s1 },
}));
