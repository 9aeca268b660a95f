export const localisation = {
  OTA_API_GET_MAIN: '/api/ota/get-main-string',
  OTA_API_SAVE_MAIN: '/api/ota/save-main',
} as const;
