/**
 * Shared by the list's alert and the survey's own page.
 */
export const alreadyAnswered = 'Bạn đã thực hiện khảo sát này trước đó';
