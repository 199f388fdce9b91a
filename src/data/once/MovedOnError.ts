import { ServiceError } from '../ServiceError';

/** The record is no longer what the employee saw: nothing was sent, so that it can be looked at first. */
export class MovedOnError<Now = unknown> extends ServiceError {
  constructor(
    /** As the service has it now. */
    readonly now: Now,
    message = 'Nội dung này vừa được cập nhật ở nơi khác. Vui lòng xem lại trước khi gửi.',
  ) {
    super(message);
    this.name = 'MovedOnError';
  }
}
