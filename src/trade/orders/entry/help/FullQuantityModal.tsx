import { StyleSheet, View } from 'react-native';

import { convertExpToDpString, formatNumberWithCommas } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { Numeric } from '@/utils/decimal';

const testIds = addPackage({
  CONTAINER: 'full_qty_container',
  CAPTION: 'full_qty_caption',
  NAME: 'full_qty_name',
  QUANTITY: 'quantity',
});

interface FullQuantityModalProps {
  isVisible: boolean;
  name: string;
  quantity: Numeric;
  onDismiss: () => void;
  testID?: string;
}

/** A quantity with all the digits that a form has no room for. */
export function FullQuantityModal({
  name,
  quantity,
  testID = testIds.CONTAINER,
  ...sheet
}: FullQuantityModalProps) {
  const { caption } = useActTranslations().trade_screen.full_quantity_modal;
  return (
    <ZUIBottomSheetModal {...sheet} title={caption} testID={testID}>
      <View accessible style={styles.row}>
        <ZUITextView variant="Body2-Reg" color="B02" testID={testIds.NAME} style={styles.name}>
          {name}
        </ZUITextView>
        <ZUITextView
          variant="Sub3-Semi"
          color="B01"
          testID={testIds.QUANTITY}
          style={styles.quantity}
        >
          {formatNumberWithCommas(convertExpToDpString(quantity))}
        </ZUITextView>
      </View>
    </ZUIBottomSheetModal>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 3 },
  quantity: { flex: 2, textAlign: 'right' },
});
