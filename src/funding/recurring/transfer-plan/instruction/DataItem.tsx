import { View } from 'react-native';

import { CopyFilled } from '@/forms-charts/icons/CopyFilled';
import { transferPlanAccDetailsTestIDs as testIDs } from '@/funding/recurring/transfer-plan/testIds';
import { usePageStyles } from '@/funding/recurring/transfer-plan/usePageStyles';
import { useTranslations } from '@/localisation/context';
import { copyText } from '@/platform/clipboard';
import { showToast } from '@/ui/feedback/showToast';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';

interface DataItemProps {
  label: string;
  value: string;
  canBeCopied?: boolean;
}

export function DataItem({ label, value, canBeCopied = true }: DataItemProps) {
  const page = usePageStyles();
  const { general } = useTranslations();
  const copy = async () => {
    if (await copyText(value))
      showToast(general.copied_text, { type: 'success', bottomOffset: 80 });
  };
  return (
    <View style={page.row} testID={testIDs.DATA_ITEM}>
      <View style={page.fill}>
        <TextView
          variant="LabelCaps-Regular-Md"
          color="materialOnSurfaceVariant"
          testID={testIDs.DATA_ITEM_LABEL}
        >
          {label}
        </TextView>
        <TextView selectable variant="Body-Bolder-Md" testID={testIDs.DATA_ITEM_VALUE}>
          {value}
        </TextView>
      </View>
      {canBeCopied && (
        <AnimatedRipple
          role="button"
          aria-label={`${general.copy_cta} ${label}`}
          hitSlop={14}
          scale={0.9}
          showRipple={false}
          testID={testIDs.DATA_ITEM_COPY_CTA}
          onPress={copy}
        >
          <ZUIIcon source={CopyFilled} size={16} color="B07" />
        </AnimatedRipple>
      )}
    </View>
  );
}
