import { View } from 'react-native';

import { WarningCircleFilled } from '@/forms-charts/icons/WarningCircleFilled';
import { useTranslations } from '@/localisation/context';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { useCatalogueEntry } from '@/wealth/create/confirm/useCatalogueEntry';

import { ReturnsItem } from './ReturnsItem';

interface ProtectedRiskPopupProps {
  /** The type, or the theme where another type carries it. */
  portfolioType: string;
  isVisible: boolean;
  onDismiss: () => void;
}

/** Reminds of what a protected portfolio gives, and of what it doesn't, before money goes into it. */
export function ProtectedRiskPopup({ portfolioType, ...sheet }: ProtectedRiskPopupProps) {
  const styles = useStyles();
  const texts = useTranslations().protected_risk_popup;
  const { pastReturn, riskRating, upsideLabel, example } =
    useCatalogueEntry(portfolioType).entry ?? {};
  return (
    <ZUIBottomSheetModal {...sheet} title={texts.title_text}>
      <View style={styles.content}>
        {pastReturn && (
          <View style={styles.band}>
            <ReturnsItem {...pastReturn} showBorder={riskRating !== undefined} />
            {riskRating !== undefined && (
              <ReturnsItem
                label={texts.risk_label}
                value={`<value>${riskRating}</value>`}
                showBorder={false}
              />
            )}
          </View>
        )}
        {upsideLabel ? <ZUITextView variant="Sub3-Semi">{upsideLabel}</ZUITextView> : null}
        {example ? (
          <ZUITextView variant="Body2-Reg" color="B03">
            {example}
          </ZUITextView>
        ) : null}
        <View style={styles.warning}>
          <ZUIIcon source={WarningCircleFilled} size={16} color="R02" style={styles.icon} />
          <ZUITextView variant="Body2-Reg" style={styles.warningText}>
            {texts.description_text}
          </ZUITextView>
        </View>
        <ZUIButton onPress={sheet.onDismiss}>{texts.understand_cta}</ZUIButton>
      </View>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  content: { gap: spacing.s4 },
  band: { flexDirection: 'row', padding: spacing.s4, backgroundColor: colors.B06 },
  warning: { flexDirection: 'row', gap: spacing.s2 },
  icon: { marginTop: 2 },
  warningText: { flex: 1 },
}));
