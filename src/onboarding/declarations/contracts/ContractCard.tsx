/*
 * Shows a document as a row with an icon, its title and a button that opens it in a PDF popup.
 * Each card owns its popup and the state of its explanation, so cards in a list open and unfold
 * independently. The explanation's toggle is offered only when there is a `subText`.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import type { AgreementDocument } from '@/shared/documents/agreementDocuments';
import { Announced } from '@/ui/feedback/Announced';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { PdfPopup } from '@/ui/modals/PdfPopup';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import type { KitTextProps } from '@/ui/text/useTextProps';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { StatusIcon } from './StatusIcon';
import { usePdfPopup } from './usePdfPopup';

/**
 * The ids are the same on each card, so in a list a test has to search within one card or expect
 * several matches.
 */
const contractCardTestIDs = addPackage({
  CONTRACT_CARD: 'contract_card',
  CONTRACT_CARD_LABEL: 'contract_card_label',
  CONTRACT_CARD_TOOLTIP: 'contract_card_tooltip',
  CONTRACT_CARD_VIEW_CTA: 'contract_card_view_cta',
  CONTRACT_CARD_DISCLAIMER: 'contract_card_disclaimer',
});

export interface Contract extends AgreementDocument {
  /** Besides opening it. */
  onViewClick?: () => void;
}

export interface ContractCardProps extends Contract {
  /**
   * Spread over the title's defaults, so it can replace the variant, the colour and the test id. A
   * `style` in it replaces `styles.title` rather than adding to it, and with that the shrinking of
   * long titles is lost.
   */
  titleProps?: KitTextProps;
  style?: StyleProp<ViewStyle>;
}

/** One document, which opens in a sheet. Its explanation unfolds from the icon beside the title. */
export function ContractCard({
  title,
  subText,
  viewKey,
  onViewClick,
  titleProps,
  style,
}: ContractCardProps) {
  const styles = useStyles();
  const texts = useTranslations().sign_contract_screen;
  // `openDocument` fills the state that `popup` hands to the `PdfPopup` at the end of the card;
  // the two belong to the same hook call and must stay together.
  const { openDocument, popup } = usePdfPopup();
  // The flag comes first, then the function that sets it and the one that clears it. The tooltip
  // button picks between the two, so the same icon unfolds and folds.
  const [isExplained, explain, fold] = useBooleanState();
  // The document is opened first, then the caller is told. `onViewClick` adds to the opening and
  // can't prevent it.
  const view = () => {
    openDocument({ title, viewKey });
    onViewClick?.();
  };
  // The button's accessible label contains the title, because the visible text is the same on each
  // card and wouldn't tell a screen reader's user which document it opens. The unfolded text sits
  // inside `Announced` and leaves the tree when it is folded.
  return (
    <View testID={contractCardTestIDs.CONTRACT_CARD} style={style}>
      <View style={styles.row}>
        <StatusIcon name="contract" />
        <View style={styles.name}>
          <ZUITextView
            variant="Sub3-Semi"
            color="B01"
            testID={contractCardTestIDs.CONTRACT_CARD_LABEL}
            style={styles.title}
            {...titleProps}
          >
            {title}
          </ZUITextView>
          {subText && (
            <ToolTipButton
              testID={contractCardTestIDs.CONTRACT_CARD_TOOLTIP}
              onPress={isExplained ? fold : explain}
            />
          )}
        </View>
        <ZUITextButton
          size="medium"
          aria-label={interpolate(texts.view_label, { title })}
          testID={contractCardTestIDs.CONTRACT_CARD_VIEW_CTA}
          onPress={view}
        >
          {texts.view_cta}
        </ZUITextButton>
      </View>
      {isExplained && (
        <Announced>
          <ZUITextView
            variant="Caption1-Reg"
            color="B03"
            testID={contractCardTestIDs.CONTRACT_CARD_DISCLAIMER}
          >
            {subText}
          </ZUITextView>
        </Announced>
      )}
      <PdfPopup {...popup} />
    </View>
  );
}

/**
 * `name` takes the width left over by the icon and the button. The title may shrink within it, so
 * a long one wraps instead of pushing the tooltip button out of the row.
 */
const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 44 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  title: { flexShrink: 1 },
}));
