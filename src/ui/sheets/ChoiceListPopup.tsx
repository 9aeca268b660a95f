import { View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/arrow-right';
import { CountDot } from '@/ui/feedback/CountDot';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({
  CHOICE_LIST_POPUP_CARD: 'choice_list_popup_card',
  CHOICE_LIST_POPUP_TEXT: 'choice_list_popup_text',
});

const ArrowRight = createIcon(regular, phosphor);

interface ListChoice {
  icon?: IconSource;
  title: string;
  count?: number;
  description?: string;
  onPress: () => void;
}

interface ChoiceListPopupProps {
  isVisible?: boolean;
  title?: string;
  onDismiss?: () => void;
  data?: readonly ListChoice[];
  /** Of the choices' icons. */
  iconWidth?: number;
}

/** Ways to go on, as cards in a sheet. */
export function ChoiceListPopup({
  isVisible,
  title,
  onDismiss,
  data = [],
  iconWidth,
}: ChoiceListPopupProps) {
  const styles = useStyles();
  return (
    <ZUIBottomSheetModal isVisible={isVisible} title={title} onDismiss={onDismiss}>
      {data.map((choice) => (
        <AnimatedRipple
          key={choice.title}
          role="button"
          aria-label={undefined}
          testID={testIds.CHOICE_LIST_POPUP_CARD}
          style={styles.card}
          onPress={choice.onPress}
        >
          <ZUIIcon source={choice.icon} size={iconWidth} />
          <View style={styles.texts}>
            <View style={styles.title}>
              <ZUITextView
                variant="Sub3-Semi"
                testID={testIds.CHOICE_LIST_POPUP_TEXT}
                style={styles.text}
              >
                {choice.title}
              </ZUITextView>
              {Boolean(choice.count) && <CountDot count={choice.count ?? 0} />}
            </View>
            {Boolean(choice.description) && (
              <ZUITextView variant="Caption1-Reg" color="B03">
                {choice.description}
              </ZUITextView>
            )}
          </View>
          <ZUIIcon source={ArrowRight} size={16} color="B07" />
        </AnimatedRipple>
      ))}
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    marginTop: spacing.s3,
    padding: spacing.s4,
    borderRadius: 4,
    backgroundColor: colors.W01,
  },
  texts: { flex: 1, gap: spacing.s1 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { flexShrink: 1 },
}));
