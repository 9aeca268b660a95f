import { addBreadcrumb } from './crashReporting';

/** What the app did, step by step: part of the next crash report and of the developer tools' log. */
export const logger = { log: (text: string) => addBreadcrumb(text) };
