import { defineFeature } from '../../defineFeature';
import { record } from '../../replies';

export default defineFeature(() => ({
  rest: {
    'GET /notification/notifications/count': () => record({ total: 3 }),
  },
}));
