import { useState, type ReactNode } from 'react';
import { Linking } from 'react-native';

import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { useStoreChoice } from '@/components/stores/useStoreChoice';
import { HR_APP_LINK } from '@/config/settings';
import { holdsPermission } from '@/data/calls/holdsPermission';
import { useOverlay } from '@/navigation/useOverlay';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { systemAlert } from '@/platform/systemAlert';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ActionRecord } from '@/store/kit/createSliceKit';

import { FEATURES, type Chooser } from './features';
import { ModalChoseOption } from './ModalChoseOption';
import { ModalPOSMSelected } from './ModalPOSMSelected';
import { ModalSelectRegisterOrApprovalTraining } from './ModalSelectRegisterOrApprovalTraining';
import { ROLE_QUESTIONS, type RoleQuestion } from './roleQuestions';

interface FeatureHost {
  /** Opens the feature of this code, or says what is in its way. */
  changeScreen: (code: number) => void;
  /** The questions that some features ask first; the screen draws them. */
  choosers: ReactNode;
}

/** Lets a screen open features by their codes. */
export function useFeatureHost(): FeatureHost {
  const store = useAppSelector((state) => state.user.store);
  const checkDate = useAppSelector((state) => state.qaqc.checkDate);
  const [chooser, setChooser] = useState<Chooser | null>(null);
  const [question, setQuestion] = useState<RoleQuestion | null>(null);
  const dispatch = useAppDispatch();
  const { busy, tellFailure } = useOverlay();
  const whenOnTop = useWhenOnTop();
  const { updateStore, storeSheet } = useStoreChoice({ isOverlaid: true });

  async function ask(asked: RoleQuestion) {
    try {
      const isHeld = await busy(holdsPermission(asked.permission));
      whenOnTop(() => {
        if (isHeld) setQuestion(asked);
        else dispatch(actions.navChangeScreen({ screenName: asked.options[0].screenName }));
      });
    } catch (error) {
      tellFailure(error);
    }
  }

  function changeScreen(code: number) {
    const feature = FEATURES[code];
    if (!feature || (feature.needsStore && !store))
      return tellOfMissingStore(updateStore, feature?.mustAnswer ?? true);

    const { does } = feature;
    if (does === 'openHrApp') openHrApp();
    else if (typeof does === 'function') dispatch(does({ store, checkDate }));
    else if ('probe' in does) void ask(ROLE_QUESTIONS[does.probe]);
    else setChooser(does.choose);
  }

  /** Hides the question first, so that it never lies above the screen that it opens. */
  const closeAnd = (action: ActionRecord) => () => {
    setChooser(null);
    setQuestion(null);
    dispatch(action);
  };
  const [left, right] = question?.options ?? [];

  return {
    changeScreen,
    choosers: (
      <>
        {storeSheet}
        <DialogContainer visible={chooser === 'trainingRole'} onBack={() => setChooser(null)}>
          <ModalSelectRegisterOrApprovalTraining
            onPressClose={() => setChooser(null)}
            onPressRegister={closeAnd(actions.navTabTrainingRegiserScreen())}
            onPressApproval={closeAnd(actions.navTabTrainingCourseScreen())}
          />
        </DialogContainer>
        <ModalPOSMSelected
          visible={chooser === 'posmMethod'}
          onPressClose={() => setChooser(null)}
          onPressCameraPOSM={closeAnd(
            actions.navChangeScreen({ screenName: 'SCAN_QR_CODE_POSM_POSITION_SCREEN' }),
          )}
          onPressReport={closeAnd(actions.navChangeScreen({ screenName: 'POSM_REPORT_SCREEN' }))}
        />
        {question && left && right ? (
          <DialogContainer onBack={() => setQuestion(null)}>
            <ModalChoseOption
              title={question.title}
              nameLeftBtn={left.label}
              nameRightBtn={right.label}
              onPressClose={() => setQuestion(null)}
              onPressLeft={closeAnd(actions.navChangeScreen({ screenName: left.screenName }))}
              onPressRight={closeAnd(actions.navChangeScreen({ screenName: right.screenName }))}
            />
          </DialogContainer>
        ) : null}
      </>
    ),
  };
}

const tellOfMissingStore = (updateStore: () => void, mustAnswer: boolean) =>
  systemAlert(
    'Không tìm thấy cửa hàng',
    'Vui lòng cập nhật cửa hàng',
    [{ text: 'Huỷ' }, { text: 'Cập nhật cửa hàng', onPress: updateStore }],
    { cancelable: !mustAnswer },
  );

const openHrApp = () =>
  void Linking.openURL(HR_APP_LINK).catch(() =>
    systemAlert(
      'Không thể mở app',
      'Vui lòng cài đặt HRM app hoặc cập nhật phiên bản mới nhất của HRM app',
      [{ text: 'Huỷ' }],
      { cancelable: true },
    ),
  );
