import { takeLatest } from 'redux-saga/effects';
import { graphql } from 'relay-runtime';

import type { viewBIReportMutation } from '@/__generated__/viewBIReportMutation.graphql';
import { actions, types } from '@/store/actions';

import { postOperation } from '../graphql/postOperation';
import { serve } from './serve';

const viewBIReport = postOperation<viewBIReportMutation>(graphql`
  mutation viewBIReportMutation($report: Int!) {
    viewBiReport(report: $report) {
      db_id
      name
      bi_id
      section
      description
      embed_url
      access_token
      image
      biDataset {
        id
      }
    }
  }
`);

/** No screen sends this request: reports open as pages of their hosts. */
export const reportWorkers = [
  takeLatest(
    types.REPORT_VIEW_REQUEST,
    serve({
      call: viewBIReport,
      success: ({ viewBiReport: data }) => actions.reportViewSuccess({ data: data ?? null }),
      failure: (data) => actions.reportViewFailure({ data }),
    }),
  ),
];
