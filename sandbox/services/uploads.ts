/*
 * Takes uploads in two steps: a signed-in route hands out a key with its signature, and an open
 * store route accepts the bytes if the form brings back a matching pair. A photo also has a record
 * in world.files that turns complete at the end, while a profile picture ends as an address on the
 * person or recipient. Both kinds of bytes lie in sandbox.stored under the signed key, where the
 * media route finds them.
 */
import { FileType } from '@/domain/files';

import {
  type Call,
  invalid,
  notFound,
  objectBody,
  Refusal,
  Reply,
  requiredText,
  type Service,
} from '../http';

import { requireRecipient } from './recipients';

/** The parts of a multipart form, by name. */
const formParts = ({ body, headers }: Call): Map<string, Buffer> => {
  // The boundary may stand in quotes or bare; the match ends at a quote or semicolon.
  const boundary = /boundary="?([^";]+)/.exec(headers['content-type'] ?? '')?.[1];
  if (!boundary || !Buffer.isBuffer(body)) throw invalid('the body must be a multipart form');
  const parts = new Map<string, Buffer>();
  // Latin 1 keeps every byte as one character.
  for (const part of body.toString('latin1').split(`--${boundary}`).slice(1, -1)) {
    // The split leaves the text before the first delimiter and the closing dashes after the last,
    // and slice(1, -1) cuts both. What remains of each part is a line break, the headers, an empty
    // line and the content.
    const headerEnd = part.indexOf('\r\n\r\n');
    const name = /name="([^"]*)"/.exec(part.slice(0, headerEnd))?.[1];
    // The 4 skips the two line breaks after the headers, and the -2 drops the one before the next
    // delimiter. If a name repeats, the last content wins.
    if (name) parts.set(name, Buffer.from(part.slice(headerEnd + 4, -2), 'latin1'));
  }
  return parts;
};

const requirePart = (parts: Map<string, Buffer>, name: string): Buffer => {
  const part = parts.get(name);
  // An empty part counts as missing.
  if (!part?.length) throw invalid(`the form lacks "${name}"`);
  return part;
};

/**
 * Follows from the key alone, so the store can compute it again and nothing need be remembered
 * between the two requests.
 */
const signatureFor = (key: string): string => `signed-for-${key}`;

/**
 * The field name is a parameter because the photo form spells it "signature" and the picture form
 * "Signature".
 */
const requireSignedKey = (parts: Map<string, Buffer>, signatureField: string): string => {
  const key = requirePart(parts, 'key').toString();
  if (requirePart(parts, signatureField).toString() !== signatureFor(key)) {
    throw new Refusal(403, 'signature_mismatch', 'The signature belongs to another file');
  }
  return key;
};

/** Photos of visits: a place is signed, the photo is put there, and the sender says that it is complete. */
export const photos: Service = {
  prefix: '/core',
  signedIn: {
    'POST /resident/:recipientId/files': (call) => {
      const { record } = requireRecipient(call);
      const body = objectBody(call);
      const id = requiredText(body, 'file_id');
      const filename = requiredText(body, 'filename');
      const content_type = requiredText(body, 'content_type');
      const { files } = call.sandbox.world;
      // Until the file is complete, asking again with the same id replaces its record, so an
      // interrupted upload can start over.
      if (files[id]?.complete) throw new Refusal(409, 'already_complete', 'This file is complete');
      files[id] = { id, filename, content_type, care_recipient_id: record.id, complete: false };
      return {
        url: `${call.baseUrl}/store/photos`,
        fields: { key: id, policy: 'sandbox', signature: signatureFor(id) },
      };
    },

    'POST /resident/:recipientId/files/:fileId/complete': (call) => {
      const { record } = requireRecipient(call);
      const body = objectBody(call);
      for (const field of ['mime_type', 'filename', 'visit_id', 'url']) requiredText(body, field);
      if (body.file_type !== FileType.VISIT_MEDIA)
        throw invalid(`"file_type" must be "${FileType.VISIT_MEDIA}"`);
      const file = call.sandbox.world.files[call.params.fileId ?? ''];
      // No such file, a file of another recipient and a file whose bytes have not arrived all get
      // this answer. The first comparison also fails for undefined, so file.id is read only when
      // there is a file.
      if (file?.care_recipient_id !== record.id || !call.sandbox.stored.has(file.id))
        throw notFound('Uploaded file');
      if (file.complete) throw new Refusal(409, 'already_complete', 'This file is complete');
      file.complete = true;
      return new Reply(204);
    },
  },
};

export const profilePictures: Service = {
  prefix: '/core',
  signedIn: {
    'POST /family/upload-signature': (call) => {
      const body = objectBody(call);
      // The person's id comes first, so two people who upload the same name get different keys: id
      // "p1" and name "a.jpg" give "p1/a.jpg". The slash is one reason why the store encodes the
      // key in its Location.
      const key = `${call.me.id}/${requiredText(body, 'name')}`;
      if (typeof body.size !== 'number' || body.size <= 0) throw invalid('"size" must be a number');
      requiredText(body, 'type');
      return {
        policy: 'sandbox',
        key,
        signature: signatureFor(key),
        AWSAccessKeyId: 'sandbox',
        host: `${call.baseUrl}/store/pictures`,
      };
    },
    'POST /user/change-profile-picture': (call) => {
      call.me.image_url = requiredText(objectBody(call), 'imageUrl');
      return new Reply(204);
    },
    'POST /resident/change-profile-picture': (call) => {
      const body = objectBody(call);
      const recipientId = requiredText(body, 'residentId');
      // The body names the recipient here, so the call is copied with the parameter that
      // requireRecipient reads. This keeps the link check the same as on the routes that have the
      // id in their path.
      const { record } = requireRecipient({ ...call, params: { recipientId } });
      record.image_url = requiredText(body, 'imageUrl');
      return new Reply(204);
    },
  },
};

/**
 * The order matters, as the picture route compares it with the order of the parts in the form.
 */
const pictureFields = ['Policy', 'key', 'acl', 'Signature', 'Content-Encoding', 'AWSAccessKeyId', 'file'];

export const objectStore: Service = {
  prefix: '/store',
  open: {
    'POST /photos': (call) => {
      const parts = formParts(call);
      const key = requireSignedKey(parts, 'signature');
      const type = requirePart(parts, 'content-type').toString();
      call.sandbox.stored.set(key, { type, bytes: requirePart(parts, 'file') });
      return new Reply(204);
    },

    'POST /pictures': (call) => {
      const parts = formParts(call);
      // Both lists become text joined by commas, so a missing, additional or misplaced field is
      // refused.
      if (String([...parts.keys()]) !== String(pictureFields))
        throw invalid(`the form must hold ${pictureFields.join(', ')}, in this order`);
      const key = requireSignedKey(parts, 'Signature');
      // This form carries the picture as base64 text, unlike the photo form. It is decoded here so
      // that the media route can send plain bytes for both.
      const bytes = Buffer.from(requirePart(parts, 'file').toString(), 'base64');
      call.sandbox.stored.set(key, { type: 'image/jpeg', bytes });
      // The app shows the picture at the same address with "media" in place of "base64".
      return new Reply(204, undefined, {
        Location: `${call.baseUrl}/store/base64/${encodeURIComponent(key)}`,
      });
    },

    'GET /media/:key': ({ sandbox, params }) => {
      const file = sandbox.stored.get(params.key ?? '');
      if (!file) throw notFound('File');
      return new Reply(200, file.bytes, { 'Content-Type': file.type });
    },
  },
};
