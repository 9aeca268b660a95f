import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useLocale } from '@/localisation/context';
import { type ChoiceProps, ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface OrderQuestionProps extends ChoiceProps {
  caption: string;
  description?: string;
  children?: ReactNode;
}

/** Asks whether to go on with an order; the other answer leads back to the form. */
export function OrderQuestion({ caption, description, children, ...popup }: OrderQuestionProps) {
  const styles = useStyles();
  const { strings } = useLocale();
  return (
    <ChoicePopup
      label={caption}
      primaryText={strings.at.trade_screen.continue_cta}
      secondaryText={strings.general.dismiss_cta}
      onSecondaryPress={popup.onDismiss}
      {...popup}
    >
      <View style={styles.content}>
        <ZUITextView role="heading" variant="Price4-Reg">
          {caption}
        </ZUITextView>
        {description && <ZUITextView color="B03">{description}</ZUITextView>}
        {children}
      </View>
    </ChoicePopup>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ content: { gap: spacing.s4 } }));
