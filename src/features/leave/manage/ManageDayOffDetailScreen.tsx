/*
 * Fits the shared LeaveDetail to the managers' side by means of two render functions. The
 * certificate part appears where mayDo allows the photos to be verified. Below that decision
 * stands a separate one on the leave itself, with one button for each permitted action that isn't
 * about photos.
 */
import { ElevatedButton } from '@/components/buttons/ElevatedButton';
import { Colors } from '@/config/theme/Colors';

import { actionsOn, leaveActions, mayDo } from '../actions/leaveActions';
import { useLeaveActions } from '../actions/useLeaveActions';
import { LeaveDetail } from '../detail/LeaveDetail';
import type { LeaveRequest } from '../leaveQueries';
import { ManagedCertificate } from './ManagedCertificate';

/** A leave request as a manager sees it, who decides on it. */
export const ManageDayOffDetailScreen = () => (
  <LeaveDetail
    side="managed"
    renderCertificate={(request) =>
      mayDo(request, 'verifyStoreDateOffRequest') ? <ManagedCertificate request={request} /> : null
    }
    renderActions={(request) => <Decisions request={request} />}
  />
);

function Decisions({ request }: { request: LeaveRequest }) {
  const act = useLeaveActions();
  // Without this filter the verdicts on photos would stand among those on the leave. Where nothing
  // is permitted the list is empty and no button appears.
  const decisions = actionsOn(request, 'managed').filter((name) => !leaveActions[name].isAboutPhotos);
  return decisions.map((name) => {
    const { buttonName, buttonColor } = leaveActions[name];
    // For other colours styleText is false, which React Native passes over in styles.
    return (
      <ElevatedButton
        key={name}
        text={buttonName}
        color={buttonColor}
        // White can't be read on the light grey of a refusal.
        styleText={buttonColor === Colors.grayIcon && { color: Colors.charcoal_grey }}
        onPress={() =>
          act(name, request, { about: `đơn nghỉ phép của ${request.user?.name ?? 'nhân viên'}` })
        }
      />
    );
  });
}
