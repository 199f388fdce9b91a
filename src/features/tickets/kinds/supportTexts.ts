/** All but maintenance call a category a request, and ask for the same things. */
export const categoryOfRequest = { hint: 'Chọn yêu cầu' };

export const supportForm = {
  categoryTitle: 'Yêu cầu',
  categoryHint: 'Chọn yêu cầu',
  categoryMissing: 'Vui lòng chọn loại yêu cầu',
  needsPhoto: false,
  keepsLibrarySize: true,
  hasTransferCode: true,
  hasProducts: false,
};

export const supportEdit = { title: 'Cập nhật bộ phận', plannedTitle: 'Cập nhật ngày xử lý' };
