import { ServiceError } from '@/data/ServiceError';

/** A colleague was faster: nothing was sent, so that the request can be looked at first. */
export class MovedOnError extends ServiceError {
  constructor() {
    super('Yêu cầu vừa được người khác cập nhật. Vui lòng xem lại trước khi thực hiện.');
    this.name = 'MovedOnError';
  }
}
