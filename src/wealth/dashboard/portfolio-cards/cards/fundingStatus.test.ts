/*
 * Checks which text and tone getStatusChip picks from a portfolio's funding data and its deposit
 * flag. The marker texts show which source won.
 */
import { getStatusChip } from './fundingStatus';

const texts = {
  transfer_in_progress_text: 'moving',
  deposit_confirmation_text: 'confirmed',
  waiting_for_funds_text: 'waiting',
};
const srs = (srsFundingStatus: string, message = 'from SRS') => ({
  additionalDataForFundSource: { message, srsFundingStatus, fundingRealisationDate: '' },
});
const moving = { isTransferInProgress: true };

// The rows follow the order of precedence. In the third the SRS message is empty, so the running
// transfer decides, even though there is a deposit.
test.each([
  [{ ...moving, ...srs('DEPOSIT_RECEIVED') }, true, 'from SRS', 'settled'],
  [{ ...moving, ...srs('DEPOSIT_INITIATED') }, true, 'from SRS', 'waiting'],
  [{ ...moving, ...srs('DEPOSIT_RECEIVED', '') }, true, 'moving', 'moving'],
  [{ ...moving, transferInProgressMessage: 'by Friday' }, false, 'by Friday', 'moving'],
  [{}, true, 'confirmed', 'settled'],
  [{}, false, 'waiting', 'waiting'],
])('the chip of %j, deposit %s, reads "%s"', (funding, hasDeposit, text, tone) => {
  const portfolio = { isTransferInProgress: false, ...funding };
  expect(getStatusChip(portfolio, hasDeposit, texts)).toEqual({ text, tone });
});
