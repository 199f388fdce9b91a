/*
 * Exports several dialogs as separate components, each with its content fixed, so that one can be
 * mounted at a time. None holds state, and the handlers passed in do nothing, so a dialog is not
 * closed from here when its buttons are pressed.
 */
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog';
import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { FormDialog } from '@/components/dialogs/FormDialog';
import { ResultNoticeDialog } from '@/components/dialogs/ResultNoticeDialog';
import { DateRange } from '@/components/filters/DateRange';
import { FilterDialog } from '@/components/filters/FilterDialog';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { ModalInput } from '@/components/inputs/ModalInput';
import { NoteField } from '@/components/inputs/NoteField';

/**
 * Fits the handlers below because TypeScript accepts a function with fewer parameters than the
 * prop declares.
 */
const nothing = () => undefined;

/**
 * ConfirmDialog is placed inside a DialogContainer here, whereas the other dialogs are rendered
 * without one.
 */
export const Question = () => (
  <DialogContainer onBack={nothing}>
    <ConfirmDialog description="Bạn có chắc chắn muốn xác nhận ca làm việc của Nguyễn Thị Hoàng Anh?" />
  </DialogContainer>
);
export const Notice = () => <ResultNoticeDialog message="Đã gửi yêu cầu" onPressClose={nothing} />;
export const Input = () => <ModalInput visible title="Nhập mã" onSubmit={nothing} onClose={nothing} />;
export const Form = () => (
  <FormDialog title="Lý do" onClose={nothing} send={nothing}>
    <NoteField title="Lý do" value="Máy hết pin" onChangeText={nothing} />
  </FormDialog>
);
/**
 * Four shops in one value show how the drop down copes with a list. The range has an end but no
 * start, so the half-filled state is visible.
 */
export const FilterOver = () => (
  <FilterDialog onClose={nothing} onClear={nothing} onApply={nothing}>
    <InputDropDown title="Cửa hàng" value={['HCM001', 'HCM002', 'HNI014', 'VTA003']} onPress={nothing} />
    <DateRange value={{ from: null, to: '2026-03-31' }} onChange={nothing} />
  </FilterDialog>
);
