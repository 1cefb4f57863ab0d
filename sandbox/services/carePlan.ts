/*
 * Serves what is planned and assessed for a care recipient, along with the documents that a care
 * plan refers to. The first service looks the recipient up anew in each route and answers from
 * that record. A request for a file gets an address instead of the content, and that address leads
 * to the second service, which reads the document from disk.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { notFound, Reply, type Service } from '../http';

import { requireRecipient } from './recipients';

export const carePlan: Service = {
  prefix: '/core',
  signedIn: {
    'GET /resident/:recipientId/care-plan': (call) => requireRecipient(call).carePlan,
    'GET /resident/:recipientId/risk-assessments': (call) => requireRecipient(call).riskAssessments,
    'GET /resident/:recipientId/task-schedules': (call) => requireRecipient(call).taskSchedules,
    'GET /resident/:recipientId/medical-history': (call) => requireRecipient(call).medicalHistory,

    'GET /resident/:recipientId/files/:fileId': (call) => {
      const { files } = requireRecipient(call).carePlan;
      // The fileId of the path is compared with the id of the care plan item, not with the
      // filename.
      const file = files.find(({ care_plan_item_id }) => care_plan_item_id === call.params.fileId);
      if (!file) throw notFound('File');
      // Encoding keeps a filename with a space or slash in one path segment, as the route for
      // documents expects.
      return { download_url: `${call.baseUrl}/store/documents/${encodeURIComponent(file.filename)}` };
    },

    'GET /residents/:recipientId/assessment-types': (call) => {
      const { assessments } = requireRecipient(call);
      // The Map leaves one entry for each type. If two assessments share a type but differ in
      // name, the later name wins.
      const byType = new Map(assessments.map(({ summary: { type, name } }) => [type, { type, name }]));
      return [...byType.values()];
    },
    'GET /residents/:recipientId/assessments': (call) =>
      requireRecipient(call).assessments.map(({ summary }) => summary),
    'GET /residents/:recipientId/assessment/:assessmentId': (call) => {
      const assessment = requireRecipient(call).assessments.find(
        ({ summary }) => summary.id === call.params.assessmentId,
      );
      if (!assessment) throw notFound('Assessment');
      // Lifts the summary's fields to the top level beside the answers; on a shared field name the
      // answers win.
      const { summary, ...answers } = assessment;
      return { ...summary, ...answers };
    },
  },
};

/**
 * Doubles as the list of documents that may be served: a file on disk without an entry here is
 * answered as not found.
 */
const contentTypes: Record<string, string> = {
  'key-safe.png': 'image/png',
  'moving-and-handling.pdf': 'application/pdf',
};

/** Signed addresses carry their right in themselves, so they need no token. */
export const documents: Service = {
  prefix: '/store',
  open: {
    'GET /documents/:filename': ({ params: { filename = '' } }) => {
      // The own-property test keeps inherited names such as "constructor" from counting as
      // entries. It has to come before the read, because the filename from the path goes into
      // join.
      const type = Object.hasOwn(contentTypes, filename) ? contentTypes[filename] : undefined;
      if (!type) throw notFound('Document');
      return new Reply(200, readFileSync(join(__dirname, '../documents', filename)), {
        'Content-Type': type,
      });
    },
  },
};
