import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { Icon } from '../icons/Icon';
import { Touchable } from '../Touchable';
import { useEditedField } from './useEditedField';

interface StarRatingProps {
  rating: number;
  maxStars?: number;
  starSize?: number;
  fullStarColor?: string;
  /** Called with the number of the star that was touched; without it the stars are only read. */
  selectedStar?: (stars: number) => void;
}

export function StarRating({
  rating,
  maxStars = 5,
  starSize = 20,
  fullStarColor = Colors.ratingStar,
  selectedStar,
}: StarRatingProps) {
  useEditedField(rating);
  const stars = Array.from({ length: maxStars }, (_, index) => {
    const part = rating - index;
    const star = (
      <Icon
        materialIcon={part >= 0.75 ? 'star' : part >= 0.25 ? 'star-half-full' : 'star-outline'}
        size={starSize}
        color={part >= 0.25 ? fullStarColor : Colors.grayText}
      />
    );
    return selectedStar ? (
      <Touchable
        key={index}
        label={`${index + 1} sao`}
        accessibilityState={{ selected: index + 1 === Math.ceil(rating) }}
        // Half a star is seen, but has no button of its own.
        state={part > 0 && part < 1 ? `đang là ${rating}` : undefined}
        onPress={() => selectedStar(index + 1)}
        style={{ width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }}
      >
        {star}
      </Touchable>
    ) : (
      <View key={index}>{star}</View>
    );
  });
  return (
    <View
      accessible={!selectedStar}
      role={selectedStar ? 'group' : 'img'}
      aria-label={`${rating} trên ${maxStars} sao`}
      style={{ flexDirection: 'row' }}
    >
      {stars}
    </View>
  );
}
