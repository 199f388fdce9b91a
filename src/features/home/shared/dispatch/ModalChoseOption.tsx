import { ChooserCard, ChooserTile } from './ChooserCard';

interface Props {
  title: string;
  nameLeftBtn: string;
  nameRightBtn: string;
  onPressClose: () => void;
  onPressLeft: () => void;
  onPressRight: () => void;
}

/** Asks for one of two; its host hides it before it goes on. */
export const ModalChoseOption = ({ title, nameLeftBtn, nameRightBtn, ...press }: Props) => (
  <ChooserCard title={title} onPressClose={press.onPressClose}>
    <ChooserTile label={nameLeftBtn} onPress={press.onPressLeft} />
    <ChooserTile label={nameRightBtn} onPress={press.onPressRight} />
  </ChooserCard>
);
