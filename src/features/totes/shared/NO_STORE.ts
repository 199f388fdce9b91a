/** Said where a store is needed and there is none. */
export const NO_STORE = { message: 'Bạn phải chọn cửa hàng ', button: 'Đồng ý' };
