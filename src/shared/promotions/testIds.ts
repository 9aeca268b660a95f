import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  AddPromoCodeModalContent: 'AddPromoCodeModalContent',
  AddPromoCodeModal: 'AddPromoCodeModal',
  AddPromoCodeModal_CTA: 'AddPromoCodeModal_CTA',
  AddPromoCodeSuccessMessage: 'AddPromoCodeSuccessMessage',
});
