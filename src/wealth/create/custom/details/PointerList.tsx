/*
 * Lays out key figures as pressable cells and offers two kinds of explanation. A press on a cell
 * goes up to the page as an index, which comes back as `itemPressed` and picks the title and text
 * of the pop-up. The icon in the header opens a sheet that lists all the explanations from the
 * translations, including those of figures this ETF doesn't have. The page owns the first state,
 * and this component the second.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { getNumberWithPercentSign } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { InformationPopup } from '@/ui/sheets/InformationPopup';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { Pointer } from './pointers';

interface PointerListProps {
  pointerData: readonly Pointer[];
  isThemeDark?: boolean;
  /** The page opens the explanation of one figure, the one at `itemPressed`. */
  showInfoModal: boolean;
  /**
   * An index into `pointerData`, not into the explanations, which can be more numerous.
   */
  itemPressed?: number;
  onItemPress: (index: number) => void;
  onClose: () => void;
}

/** An ETF's key figures in two columns, and what they mean. */
export function PointerList({
  pointerData,
  isThemeDark,
  showInfoModal,
  itemPressed = -1,
  onItemPress,
  onClose,
}: PointerListProps) {
  const styles = useStyles();
  const texts = useTranslations().etf_details_screen;
  // Separate from `showInfoModal`: this one opens the sheet with all the explanations, and nothing
  // outside needs to know of it.
  const [isExplaining, setExplaining] = useState(false);
  // Undefined for the default of -1 and for an index past the end, for example after the list has
  // become shorter. The pop-up stays hidden then, even if `showInfoModal` is on.
  const pressed = pointerData[itemPressed];

  const renderPointerItem = (item: Pointer, index: number) => {
    // Even indexes stand in the left column and odd ones in the right, so each text is aligned to
    // the outer edge of the card. With three figures, 0 and 2 go left and 1 goes right.
    const side = { textAlign: index % 2 === 0 ? 'left' : 'right' } as const;
    return (
      <AnimatedRipple
        key={index}
        role="button"
        aria-label={undefined}
        showRipple={false}
        scaleOnPress={false}
        style={styles.cell}
        onPress={() => onItemPress(index)}
      >
        <ZUITextView variant="Label4-Wide" color="B03" upperCase style={side}>
          {item.displayText ?? item.name}
        </ZUITextView>
        <ZUITextView variant="Sub3-Semi" style={side}>
          {item.showPercentSign ? getNumberWithPercentSign(item.value) : item.value}
        </ZUITextView>
      </AnimatedRipple>
    );
  };

  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <ZUITextView role="heading" variant="Label2-Wide" upperCase>
          {texts.at_a_glance_text}
        </ZUITextView>
        <ZUIIconButton
          icon={Information}
          size={16}
          iconColor="B07"
          aria-label={texts.details_title_text}
          onPress={() => setExplaining(true)}
        />
      </View>
      <View style={styles.grid}>{pointerData.map(renderPointerItem)}</View>
      <InformationPopup
        modalVisible={showInfoModal && pressed !== undefined}
        modalTitle={pressed?.name}
        modalInformation={pressed?.tooltipText}
        isThemeDark={isThemeDark}
        titleStyle={styles.popupTitle}
        onClose={onClose}
      />
      <ZUIBottomSheetModal
        isVisible={isExplaining}
        title={texts.details_title_text}
        onDismiss={() => setExplaining(false)}
      >
        {texts.detail_keys.map(({ title_text, description_text }, index) => (
          <Fragment key={title_text}>
            {index > 0 && <ZUIDivider style={styles.divider} />}
            <ZUITextView variant="Sub3-Semi" style={index === 0 && styles.first}>
              {title_text}
            </ZUITextView>
            <ZUITextView variant="Body2-Reg" color="B03">
              {description_text}
            </ZUITextView>
          </Fragment>
        ))}
      </ZUIBottomSheetModal>
    </View>
  );
}

/**
 * Two cells of 50% fill a line exactly, so the grid sets a gap between rows only. With a gap
 * between columns as well, the second cell would no longer fit and each figure would take a line
 * of its own.
 */
const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
    gap: spacing.s4,
    padding: spacing.s4,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.s4 },
  cell: { width: '50%', gap: spacing.s1 },
  popupTitle: { width: '92%' },
  first: { marginTop: spacing.s2 },
  divider: { marginVertical: spacing.s3 },
}));
