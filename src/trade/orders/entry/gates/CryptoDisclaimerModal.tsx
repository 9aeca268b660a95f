import { useState } from 'react';
import { View } from 'react-native';

import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { ExchangeEnum } from '@/constants/trade';
import { URLS_KEYS } from '@/constants/urlKeys';
import { useActTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { openURL } from '@/services/openURL';
import { AGREEMENT_DOCUMENTS } from '@/shared/documents/agreementDocuments';
import { useAppSelector } from '@/store/hooks';
import { BulletPoint } from '@/trade/orders/BulletPoint';
import { PdfPopup } from '@/ui/modals/PdfPopup';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

import { useReSign } from './useReSign';

const testIDs = addPackage({
  BACK_CTA: 'crypto_disclaimer_modal_back_cta',
  CONTAINER: 'crypto_disclaimer_modal_container',
  CONTRACT_LINK: 'crypto_disclaimer_modal_contract_link',
  CONTRACT_TITLE: 'crypto_disclaimer_modal_contract_title',
  DISCLOSURE_LINK: 'crypto_disclaimer_modal_disclosure_link',
  POINT: 'crypto_disclaimer_modal_point',
  POINT_DESCRIPTION: 'crypto_disclaimer_modal_point_description',
  PROCEED_CTA: 'crypto_disclaimer_modal_proceed_cta',
  SUBTITLE: 'crypto_disclaimer_modal_subtitle',
  TITLE: 'crypto_disclaimer_modal_title',
});

const agreement = AGREEMENT_DOCUMENTS.CRYPTO.title;

/** Names the risks of crypto and has its terms accepted. It steps aside while they are read. */
export function CryptoDisclaimerModal({
  isVisible,
  onDismiss,
}: {
  isVisible: boolean;
  onDismiss: () => void;
}) {
  const styles = useStyles();
  const { height } = useFrame();
  const texts = useActTranslations().crypto_disclaimer_modal;
  const terms = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.CRYPTO_TRADE_TERMS),
  );
  const disclosure = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.CRYPTO_RISK_DISCLOSURE),
  );
  const { sign, isSigning } = useReSign(ExchangeEnum.CRYPTO, onDismiss);
  const [isReading, setReading] = useState(false);
  const link = { role: 'link', variant: 'Body2-Reg', color: 'B07', style: styles.link } as const;
  return (
    <>
      <ChoicePopup
        isVisible={isVisible && !isReading}
        label={texts.title_text}
        primaryText={texts.proceed_cta}
        primaryTestID={testIDs.PROCEED_CTA}
        showPrimaryBtnLoader={isSigning}
        secondaryText={texts.back_cta}
        secondaryTestID={testIDs.BACK_CTA}
        testID={testIDs.CONTAINER}
        style={{ maxHeight: height - 100 }}
        onPrimaryPress={sign}
        onSecondaryPress={onDismiss}
        onDismiss={onDismiss}
      >
        <View style={styles.content}>
          <ZUITextView role="heading" variant="Price4-Reg" testID={testIDs.TITLE}>
            {texts.title_text}
          </ZUITextView>
          <ZUITextView color="B03" testID={testIDs.SUBTITLE}>
            {texts.subtitle_text}
          </ZUITextView>
          {texts.points.map(({ title, description }) => (
            <View key={title}>
              <BulletPoint text={title} testID={testIDs.POINT} />
              <ZUITextView
                variant="Caption1-Reg"
                color="B03"
                testID={testIDs.POINT_DESCRIPTION}
                style={styles.description}
              >
                {description}
              </ZUITextView>
            </View>
          ))}
          <ZUITextView testID={testIDs.CONTRACT_TITLE}>
            <Interpolate
              str={texts.contract_text}
              values={{ agreement }}
              components={{
                Contract: (
                  <ZUITextView
                    {...link}
                    testID={testIDs.CONTRACT_LINK}
                    onPress={() => setReading(true)}
                  />
                ),
                Disclosure: (
                  <ZUITextView
                    {...link}
                    testID={testIDs.DISCLOSURE_LINK}
                    onPress={() => void openURL(disclosure ?? '')}
                  />
                ),
              }}
            />
          </ZUITextView>
        </View>
      </ChoicePopup>
      <PdfPopup
        isVisible={isVisible && isReading}
        title={agreement}
        uri={terms}
        onDismiss={() => setReading(false)}
      />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s3 },
  description: { marginLeft: spacing.s4 },
  link: { textDecorationLine: 'underline' },
}));
