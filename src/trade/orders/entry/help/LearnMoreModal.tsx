import { View } from 'react-native';

import { DERIVATIVE } from '@/constants/trade';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { HELP_SECTIONS, type HelpTopic, useHelpTexts } from './helpSections';

/** Nothing for an order that has no explanation. */
export function useHelpEntry({ assetClass, securityType, orderType, orderSide }: HelpTopic) {
  const texts = useHelpTexts();
  const entries =
    assetClass === DERIVATIVE ? texts.derivative_modal_content : texts.modal_content[securityType];
  return entries[orderType]?.[orderSide];
}

interface LearnMoreModalProps extends HelpTopic {
  isVisible: boolean;
  onDismiss: () => void;
}

/** Explains an order type. */
export function LearnMoreModal({ isVisible, onDismiss, ...topic }: LearnMoreModalProps) {
  const styles = useStyles();
  const entry = useHelpEntry(topic);
  if (!entry) return null;

  const sections = HELP_SECTIONS[topic.securityType][topic.orderType]?.[topic.orderSide];
  return (
    <ZUIBottomSheet isVisible={isVisible} title={entry.title} onDismiss={onDismiss}>
      <View style={styles.content}>
        {entry.description && (
          <ZUITextView variant="Body2-Reg" color="B01">
            {entry.description}
          </ZUITextView>
        )}
        {sections?.map((Section, position) => (
          <Section key={position} {...topic} />
        ))}
      </View>
    </ZUIBottomSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ content: { gap: spacing.s5 } }));
