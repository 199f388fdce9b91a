/** What a screen reader says after the name of a filter button, whose look says the same. */
export const filterState = (isOn: boolean) => (isOn ? 'đang lọc' : undefined);
