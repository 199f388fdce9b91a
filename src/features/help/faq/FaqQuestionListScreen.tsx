import { useState } from 'react';

import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { FaqItem } from './FaqItem';
import { FaqPage } from './FaqPage';
import { searchFaq } from './searchFaq';

export interface FaqParams {
  item: FaqItem;
}

/** A topic's questions. One that leads to further questions shows them in its place. */
export function FaqQuestionListScreen() {
  const { params, goBack } = useRoute<'FAQ_LIST_SCREEN'>();
  const topic = params.item.questions ?? [];
  const [questions, setQuestions] = useState(topic);
  const [isSubList, setIsSubList] = useState(false);
  const dispatch = useAppDispatch();

  function open(item: FaqItem) {
    if (!item.questions?.length) {
      dispatch(actions.navChangeScreen({ screenName: 'FAQ_DETAIL_SCREEN', item }));
      return;
    }
    setQuestions(item.questions);
    setIsSubList(true);
  }

  function leave() {
    if (!isSubList) return goBack();
    setQuestions(topic);
    setIsSubList(false);
  }

  return (
    <FaqPage
      items={questions}
      onSearch={(text) => setQuestions(searchFaq(topic, text))}
      onPressItem={open}
      onPressBack={leave}
    />
  );
}
