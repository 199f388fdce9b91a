import { ImageProgress } from '@/components/media/ImageProgress';
import { PillIcon } from '@/components/media/PillIcon';
import { Corners } from '@/config/theme/Shapes';

/** The product of a survey, or a pill in its place. */
export const SurveyPicture = ({ image }: { image?: string | null }) => (
  <ImageProgress
    source={{ uri: image }}
    fallback={<PillIcon width={50} height={50} size={30} />}
    style={{ width: 80, height: 80, borderRadius: Corners.control }}
    resizeMode="cover"
  />
);
