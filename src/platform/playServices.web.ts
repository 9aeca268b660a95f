export const getPlayServices = () => Promise.resolve({ isAvailable: false, status: 'unsupported' });
