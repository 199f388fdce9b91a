import { Text } from '@/components/Text';

/** What the inspector noted of a criterion. */
export const RecordedNote = ({ note }: { note?: string | null }) =>
  note ? (
    <Text>
      Ghi chú: <Text face="lightItalic">&quot;{note}&quot;</Text>
    </Text>
  ) : null;
