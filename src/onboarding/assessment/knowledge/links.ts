/** Pages about the knowledge assessment. A deployment sets its own; these stand in for them. */
export const LINKS = {
  /** The exchange's tutorial on specified investment products. */
  SGX: 'https://education.exchange.example/specified-investment-products',
  /** The regulator's notice on the sale of investment products, of 4 January 2019. */
  CAR: 'https://regulator.example/notices/sale-of-investment-products.pdf',
  CKA: 'https://help.ovra.example/articles/customer-knowledge-assessment',
} as const;
