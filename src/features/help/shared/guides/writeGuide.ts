import type { GuideData, GuideImage } from '@/components/frame/GuideData';

import { pictureAddress } from '../../pictureAddress';

interface WrittenPicture {
  text: string;
  /** Said below the picture. */
  remark?: string;
  /** Shows the picture of another step: `create/step_11` is the first one of step 1 under `create`. */
  picture?: string;
}

/** The texts of one step, each with a picture of its own. */
export type WrittenStep = (string | WrittenPicture)[];

interface WrittenGuide extends Pick<GuideData, 'module_name' | 'des_1'> {
  /** The folder of the guide's pictures. */
  pictures: string;
  sections: {
    title: string;
    /** The section's folder within it. */
    pictures: string;
    steps: WrittenStep[];
    /** What else to know. Its pictures are named like those of one more step. */
    note?: WrittenStep;
  }[];
}

/** Numbers the steps of a guide and finds their pictures, which `npm run guides` takes. */
export const writeGuide = ({ module_name, des_1, pictures, sections }: WrittenGuide): GuideData => ({
  module_name,
  des_1,
  data: sections.map((section) => ({
    title: section.title,
    data: [...section.steps, ...(section.note ? [section.note] : [])].map((step, index) => ({
      name: index < section.steps.length ? `Bước ${index + 1}` : 'Lưu ý',
      images: step.map((written, place): GuideImage => {
        const own = `${section.pictures}/step_${index + 1}${place + 1}`;
        const {
          text,
          remark = '',
          picture = own,
        } = typeof written === 'string' ? { text: written } : written;
        return { topContent: text, bottomContent: remark, url: pictureAddress(`${pictures}/${picture}`) };
      }),
    })),
  })),
});
