import { useState } from 'react';
import { View } from 'react-native';

import { getContractViewLinks } from '@/app/init/store/selectors';
import { ExchangeEnum } from '@/constants/trade';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/file-text';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import {
  AGREEMENT_DOCUMENTS,
  type AgreementDocument,
  withOwnTaxForm,
} from '@/shared/documents/agreementDocuments';
import { useAppSelector } from '@/store/hooks';
import { getUserDetails } from '@/store/user/onboardingSelectors';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { PdfPopup } from '@/ui/modals/PdfPopup';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { useReSign } from './useReSign';

const testIDs = addPackage({
  CONTAINER: 'sign_contract_modal_container',
  SIGN_CTA: 'sign_contract_modal_sign_cta',
});

const File = createIcon(regular, phosphor);
const { CUSTOMER_AGREEMENT, OVRA_FINANCIAL_SERVICES_GUIDE, W8_BEN } = AGREEMENT_DOCUMENTS;
const DOCUMENTS = [CUSTOMER_AGREEMENT, OVRA_FINANCIAL_SERVICES_GUIDE, W8_BEN];

interface SignContractModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  exchange?: ExchangeEnum;
}

/** Has the Australian contracts signed again after they changed. It steps aside while one of them is read. */
export function SignContractModal({
  isVisible,
  onDismiss,
  exchange = ExchangeEnum.AU,
}: SignContractModalProps) {
  const styles = useStyles();
  const texts = useActTranslations().sign_contract_modal;
  const addresses = useAppSelector(getContractViewLinks);
  const details = useAppSelector(getUserDetails);
  const documents = withOwnTaxForm(DOCUMENTS, details).filter(({ viewKey }) => addresses[viewKey]);
  const { sign, isSigning } = useReSign(exchange, onDismiss);
  const [hasAgreed, setAgreed] = useState(false);
  const [opened, setOpened] = useState<AgreementDocument>(CUSTOMER_AGREEMENT);
  const [isReading, setReading] = useState(false);
  const read = (agreement: AgreementDocument) => {
    setOpened(agreement);
    setReading(true);
  };
  return (
    <>
      <ZUIBottomSheetModal
        isVisible={isVisible && !isReading}
        title={texts.title_text}
        testID={testIDs.CONTAINER}
        onDismiss={onDismiss}
      >
        <View style={styles.content}>
          <ZUITextView color="B03">{texts.description_text}</ZUITextView>
          <View style={styles.documents}>
            {documents.map((agreement) => (
              <AnimatedRipple
                key={agreement.viewKey}
                role="button"
                aria-label={interpolate(texts.view_label, { title: agreement.title })}
                style={styles.document}
                onPress={() => read(agreement)}
              >
                <ZUIIcon source={File} size={20} color="B07" />
                <ZUITextView variant="Sub3-Semi" style={styles.title}>
                  {agreement.title}
                </ZUITextView>
                <ZUIIcon source={CaretRight} size={16} color="B03" />
              </AnimatedRipple>
            ))}
          </View>
          <CheckboxWithLabel label={texts.consent_text} value={hasAgreed} onChange={setAgreed} />
          <ZUIButton
            uppercase
            disabled={!hasAgreed}
            showLoader={isSigning}
            testID={testIDs.SIGN_CTA}
            onPress={sign}
          >
            {texts.sign_cta}
          </ZUIButton>
        </View>
      </ZUIBottomSheetModal>
      <PdfPopup
        isVisible={isVisible && isReading}
        title={opened.title}
        uri={addresses[opened.viewKey]}
        message={opened.subText}
        onDismiss={() => setReading(false)}
      />
    </>
  );
}

const useStyles = makeStyles(({ card, spacing }) => ({
  content: { gap: spacing.s4 },
  documents: { gap: spacing.s2 },
  document: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 52,
    paddingHorizontal: spacing.s3,
  },
  title: { flex: 1 },
}));
