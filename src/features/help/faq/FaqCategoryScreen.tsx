import { useState } from 'react';

import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { FAQ_QUESTIONS } from './FAQ_QUESTIONS';
import { FaqPage } from './FaqPage';
import { searchFaq } from './searchFaq';

export function FaqCategoryScreen() {
  const [topics, setTopics] = useState(FAQ_QUESTIONS);
  const dispatch = useAppDispatch();
  return (
    <FaqPage
      caption="CHỦ ĐỀ PHỔ BIẾN"
      items={topics}
      onSearch={(text) => setTopics(searchFaq(FAQ_QUESTIONS, text))}
      onPressItem={(item) =>
        dispatch(
          actions.navChangeScreen({
            screenName: item.questions ? 'FAQ_LIST_SCREEN' : 'FAQ_DETAIL_SCREEN',
            item,
          }),
        )
      }
    />
  );
}
