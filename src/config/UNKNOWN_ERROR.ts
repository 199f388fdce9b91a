export const UNKNOWN_ERROR = 'Xảy ra lỗi không xác định';
