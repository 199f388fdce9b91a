import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { LoadState } from '@/components/states/LoadState';
import { TabBar } from '@/components/tabs/TabBar';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import { CommentForm } from './CommentForm';
import { CommentRow } from './CommentRow';
import type { TicketComments } from './useTicketComments';

interface Props {
  comments: TicketComments;
  /** Nothing is added to the comments of a request that has come to its end. */
  isClosed?: boolean;
  history: ReactNode;
  /** Shows the history first, at the left and when the page opens. */
  beginsWithHistory?: boolean;
}

/** What people say about a request, and what has happened to it: a tab each. */
export function TicketTalk({ comments, isClosed = false, history, beginsWithHistory = false }: Props) {
  const [isHistoryOpen, setIsHistoryOpen] = useState(beginsWithHistory);
  const total = comments.data?.length;
  const tabs = [
    { title: total ? `Bình luận (${total})` : 'Bình luận', isHistory: false },
    { title: 'Lịch sử', isHistory: true },
  ];
  if (beginsWithHistory) tabs.reverse();

  return (
    <View>
      <View style={styles.tabs}>
        <TabBar
          titles={tabs.map(({ title }) => title)}
          value={tabs.findIndex(({ isHistory }) => isHistory === isHistoryOpen)}
          onChange={(position) => setIsHistoryOpen(tabs[position]!.isHistory)}
        />
      </View>
      {isHistoryOpen ? history : <CommentList {...comments} />}
      {/* What is being written waits while the history is read. */}
      {isClosed ? null : (
        <View style={[styles.form, isHistoryOpen && styles.hidden]}>
          <CommentForm send={comments.send} />
        </View>
      )}
    </View>
  );
}

const CommentList = (query: TicketComments) => (
  <>
    <LoadState {...query} />
    {query.data ? (
      <Card style={styles.comments}>
        {query.data.map((comment, index) => (
          <CommentRow key={index} comment={comment} />
        ))}
        {query.data.length === 0 ? <Text color={Colors.warm_grey}>Chưa có bình luận</Text> : null}
      </Card>
    ) : null}
  </>
);

const styles = StyleSheet.create({
  tabs: { marginHorizontal: -pageInset },
  comments: { gap: 16 },
  form: { paddingTop: 5 },
  hidden: { display: 'none' },
});
