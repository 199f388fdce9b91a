import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TimelineItem } from '@/components/details/TimelineItem';
import { StarRating } from '@/components/inputs/StarRating';
import { ImageProgress } from '@/components/media/ImageProgress';
import { PhotoTiles } from '@/components/media/PhotoTiles';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

export interface TicketStepProps {
  author?: { name?: string | null; avatar?: string | null } | null;
  status?: string | null;
  /** Who took the work on, beside the status. */
  contractor?: string | null;
  /** How many stars the work was given. */
  rate?: number | null;
  description?: string | null;
  photos?: readonly string[] | null;
  time: string;
  isLast: boolean;
  /** What else the step has brought, line by line. */
  children?: ReactNode;
}

/** One step in the history of a request, whichever service it comes from. */
export const TicketStep = ({
  author,
  status,
  contractor,
  rate,
  description,
  photos,
  time,
  isLast,
  children,
}: TicketStepProps) => (
  <TimelineItem
    isLast={isLast}
    marker={
      author ? (
        <ImageProgress circle type="profile" source={{ uri: author.avatar }} style={styles.avatar} />
      ) : undefined
    }
  >
    {author?.name ? <Text face="bold">{author.name}</Text> : null}
    <Text color={Colors.warm_grey}>
      {status} {contractor ? <Text face="bold">{contractor}</Text> : null}
    </Text>
    {children}
    {rate == null ? null : <StarRating rating={rate} />}
    {description ? <Text>{description}</Text> : null}
    {photos?.length ? (
      <View style={styles.photos}>
        <PhotoTiles images={photos} />
      </View>
    ) : null}
    <Text face="lightItalic" size={FontSizes.micro} color={Colors.warm_grey}>
      {time}
    </Text>
  </TimelineItem>
);

const styles = StyleSheet.create({
  avatar: { width: 30, height: 30 },
  photos: { marginVertical: 4 },
});
