/** Opens the chat's page in a panel above the app, until it is closed. */
export type OpenSupportChat = (url: string, closeLabel: string) => Promise<void>;
