import { ServiceError } from '../ServiceError';

/** The record was deleted, or the employee may not see it any more: asking again won't tell what became of it. */
export class GoneError extends ServiceError {
  constructor(message = 'Không còn tìm thấy nội dung này. Vui lòng tải lại danh sách.') {
    super(message);
    this.name = 'GoneError';
  }
}
