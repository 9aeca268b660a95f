// What customers write to us.
export {};
