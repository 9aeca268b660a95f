import { keyValueStorage } from '@/services/storage/keyValueStorage';

// Logout removes these two and the assessments, which lie under their types: see `deleteStoredCustomerData`.
const PORTFOLIO_TYPE = 'PORTFOLIO_TYPE';
const PREVIOUS_PORTFOLIO_TYPE = 'PREVIOUS_PORTFOLIO_TYPE';

/** Beside the type that it belongs to, the fields are the writer's. */
export interface RiskAssessment {
  type?: string | null;
  [field: string]: unknown;
}

const read = async (key: string) => (await keyValueStorage.getItem(key)) || undefined;

export const getPortfolioType = () => read(PORTFOLIO_TYPE);
const setPortfolioType = (type: string) => keyValueStorage.setItem(PORTFOLIO_TYPE, type);

export const getPreviousPortfolioType = () => read(PREVIOUS_PORTFOLIO_TYPE);
export const setPreviousPortfolioType = (type: string) =>
  keyValueStorage.setItem(PREVIOUS_PORTFOLIO_TYPE, type);

/** Of the current type unless told. One that can't be read counts as not stored. */
export async function getRiskAssessment(type?: string | null): Promise<RiskAssessment | undefined> {
  try {
    const key = type || (await getPortfolioType());
    const text = key && (await read(key));
    const stored: unknown = text ? JSON.parse(text) : undefined;
    return stored && typeof stored === 'object' && !Array.isArray(stored)
      ? (stored as RiskAssessment)
      : undefined;
  } catch {
    return undefined;
  }
}

/** Makes the type the current one as well. */
export async function setRiskAssessment(type: string, assessment: object) {
  await setPortfolioType(type);
  await keyValueStorage.setItem(type, JSON.stringify(assessment));
}
