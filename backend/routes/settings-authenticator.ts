// The authenticator app that a customer registers.
export {};
