import type { Translations } from '@/localisation/strings';

export interface DocumentGroup {
  heading: string;
  docList: string[];
}

export type DocumentTexts = Translations['upload_document_screen'];
export type DocumentNames = Omit<DocumentTexts['doc_to_use_modal'], 'title_text' | 'info_text'>;

// What Singapore accepts.

export const identityProofs = (names: DocumentNames): DocumentGroup => ({
  heading: names.id_proof_title_text,
  docList: [names.nic_text, names.passport_text, names.employment_pass_text],
});

export const residenceProofs = (names: DocumentNames): DocumentGroup => ({
  heading: names.residential_address_title_text,
  docList: [
    names.nic_text,
    names.latest_payslip_text,
    names.telephone_bill_text,
    names.bank_statement_text,
    names.government_correspondence_text,
  ],
});
