/*
 * Shows those fields that the chosen request type requires, with all their values in one draft
 * that the parent holds. Each field reports its change as a function from the present draft to the
 * next one. A field that is hidden after a change of type keeps its value in the draft, since
 * nothing here clears it.
 */
import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { CodeInput } from '@/components/inputs/CodeInput';
import { NoteField } from '@/components/inputs/NoteField';
import { PhotoStrip } from '@/components/media/PhotoStrip';
import { MAINTENANCE_PRIORITY } from '@/config/maintenanceStatus';
import { PriorityChoice } from '@/features/tickets/shared/PriorityChoice';
import type { UploadFile } from '@/platform/UploadFile';

import type { TicketRequestType } from '../MaintenanceTicket';
import { asksFor } from './missingIn';
import { EMPTY_LINE, ProductFields, type ProductLine } from './ProductFields';

/** What can be told of a ticket. */
interface TicketDraft {
  /** Null until something was typed. */
  orderNumber: string | null;
  /**
   * The lines as typed, with blank and half filled ones among them; `productsIn` picks out the
   * complete ones.
   */
  lines: readonly ProductLine[];
  /**
   * Null until something is typed; clearing the field afterwards leaves an empty string.
   */
  packerId: string | null;
  photos: readonly UploadFile[];
  text: string;
  priority: number | null;
}

/**
 * One blank line lets the product fields open with a row to type in. `productsIn` drops it, so an
 * untouched draft still counts as having no product.
 */
export const EMPTY_DRAFT: TicketDraft = {
  orderNumber: null,
  lines: [EMPTY_LINE],
  packerId: null,
  photos: [],
  text: '',
  priority: null,
};

interface Props {
  /**
   * Without a type `asksFor` is false for every field, so nothing is shown.
   */
  type: TicketRequestType | null;
  draft: TicketDraft;
  /** A state's setter. */
  onChange: (change: (draft: TicketDraft) => TicketDraft) => void;
}

/** The fields that tickets of a type have to fill in. */
export function TypeFields({ type, draft, onChange }: Props) {
  // Merges into the draft as it is when the change is applied, not as it was rendered, so two
  // changes before the next render don't undo each other. The photo strip goes one step further:
  // its change is itself a function of the photos held at that moment.
  const put = (part: Partial<TicketDraft>) => onChange((others) => ({ ...others, ...part }));
  return (
    <>
      {asksFor(type, 'order_number') ? (
        <CodeInput
          title="Thông tin đơn hàng"
          isForce
          value={draft.orderNumber ?? ''}
          onChangeText={(orderNumber) => put({ orderNumber })}
          inputProps={{ placeholder: 'Nhập số đơn hàng' }}
        />
      ) : null}
      {asksFor(type, 'sku', 'quantity') ? (
        <ProductFields lines={draft.lines} onChange={(lines) => put({ lines })} />
      ) : null}
      {asksFor(type, 'employee_id') ? (
        <CodeInput
          title="Nhân viên đóng gói"
          isForce
          value={draft.packerId ?? ''}
          onChangeText={(packerId) => put({ packerId })}
          inputProps={{ placeholder: 'Nhập mã nhân viên' }}
        />
      ) : null}
      {asksFor(type, 'image') ? (
        <FieldCard>
          <FieldTitle title="Hình ảnh" isForce />
          <PhotoStrip
            photos={draft.photos}
            onChange={(change) => onChange((held) => ({ ...held, photos: change(held.photos) }))}
          />
        </FieldCard>
      ) : null}
      {asksFor(type, 'content') ? (
        <NoteField
          title="Nội dung yêu cầu"
          isForce
          placeholder="Nhập nội dung yêu cầu"
          value={draft.text}
          onChangeText={(text) => put({ text })}
        />
      ) : null}
      {asksFor(type, 'priority') ? (
        <PriorityChoice
          source={{ priorities: MAINTENANCE_PRIORITY }}
          value={draft.priority}
          onChange={(priority) => put({ priority })}
        />
      ) : null}
    </>
  );
}
