import { graphql } from 'relay-runtime';

export const cancelOwn = graphql`
  mutation CancelDayOffRequestMutation($request: Int!) {
    cancelStoreDateOffRequest(request: $request) {
      ...ManagedLeaveFields @relay(mask: false)
    }
  }
`;

export const uploadAttachment = graphql`
  mutation UploadAttachmentStoreDateOffRequestMutation($request: Int!) {
    uploadAttachmentStoreDateOffRequest(request: $request) {
      ...ManagedLeaveFields @relay(mask: false)
    }
  }
`;

export const cancelManaged = graphql`
  mutation ManageCancelStoreDateOffRequestMutation($request: Int!) {
    manageCancelStoreDateOffRequest(request: $request) {
      ...ManagedLeaveFields @relay(mask: false)
    }
  }
`;

export const decline = graphql`
  mutation DeclineStoreDateOffRequestMutation($request: Int!) {
    declineStoreDateOffRequest(request: $request) {
      ...ManagedLeaveFields @relay(mask: false)
    }
  }
`;

export const approve = graphql`
  mutation ApproveStoreDateOffRequestMutation($request: Int!) {
    approveStoreDateOffRequest(request: $request) {
      ...ManagedLeaveFields @relay(mask: false)
    }
  }
`;

export const verify = graphql`
  mutation VerifyDayOffRequestMutation($request: Int!) {
    verifyStoreDateOffRequest(request: $request) {
      ...ManagedLeaveFields @relay(mask: false)
    }
  }
`;

export const removeAttachment = graphql`
  mutation RemoveAttachmentStoreDateOffRequestMutation($request: Int!) {
    removeAttachmentStoreDateOffRequest(request: $request) {
      ...ManagedLeaveFields @relay(mask: false)
    }
  }
`;

export const firstApprove = graphql`
  mutation FirstApproveStoreDateOffRequestMutation($request: Int!) {
    firstApproveStoreDateOffRequest(request: $request) {
      ...ManagedLeaveFields @relay(mask: false)
    }
  }
`;

export const firstDecline = graphql`
  mutation FirstDeclineStoreDateOffRequestMutation($request: Int!) {
    firstDeclineStoreDateOffRequest(request: $request) {
      ...ManagedLeaveFields @relay(mask: false)
    }
  }
`;
