import { join } from 'node:path';

import { defineFeature } from '../../defineFeature';
import { Refusal } from '../../replies';
import { serveFile } from '../../server/serveWebApp';

/** What `npm run guides` takes. */
export const guidePictures = join(__dirname, 'pictures');

export default defineFeature(() => ({
  mutation: { markAsReadFaq: () => true },
  publicRest: {
    'GET /guides/:guide/:section/:name': async ({ guide, section, name }: Record<string, string>) => {
      const picture = await serveFile(guidePictures, `${guide}/${section}/${name}`);
      if (!picture) throw new Refusal('Không tìm thấy ảnh', 404);
      return picture;
    },
  },
}));
