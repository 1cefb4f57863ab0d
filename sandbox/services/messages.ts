/*
 * Lets the signed-in person list, open and mark as read the messages addressed to them, and checks
 * requests that register a device for notifications. Every message route starts from the same
 * filtered list, so a message to others is answered as not found.
 */
import {
  invalid,
  isIsoTime,
  notFound,
  objectBody,
  Reply,
  requiredText,
  type Service,
  type SignedInCall,
} from '../http';
import type { Message } from '../world';

const pageSize = 100;

/**
 * Takes the recipients out, so a reader is not told who else got the message.
 */
const answerOf = ({ recipients: _, ...message }: Message) => message;

/**
 * Sorting works on a fresh array and leaves the world's order alone, but the messages in it are
 * the world's own objects, so a change to one lasts.
 */
const myMessages = ({ sandbox, me }: SignedInCall): Message[] =>
  Object.values(sandbox.world.messages)
    .filter(({ recipients }) => me.id in recipients)
    .sort((one, other) => Date.parse(other.created_at) - Date.parse(one.created_at));

const requireMessage = (call: SignedInCall): Message => {
  const message = myMessages(call).find(({ communication_id }) => communication_id === call.params.id);
  if (!message) throw notFound('Message');
  return message;
};

export const messages: Service = {
  prefix: '/caregivers',
  signedIn: {
    'GET /communications/me': (call) => {
      // NaN stands in for a missing page, since Number(null) would be 0, a valid page here. Pages
      // count from 0: page 1 is slice(100, 200).
      const page = Number(call.query.get('page') ?? NaN);
      if (!Number.isInteger(page) || page < 0) throw invalid('"page" must be a number from 0');
      return myMessages(call)
        .slice(page * pageSize, (page + 1) * pageSize)
        .map(answerOf);
    },
    'GET /communications/:id': (call) => answerOf(requireMessage(call)),
    'POST /communications/:id/read': (call) => {
      const message = requireMessage(call);
      const body = objectBody(call);
      if (!isIsoTime(body.read_at_on_device)) throw invalid('"read_at_on_device" must be an ISO 8601 time');
      if (body.agency_id !== message.agency_id)
        throw invalid('"agency_id" must name the agency of the message');
      // Keeps the first reading time; a repeated call changes nothing and still gets 204.
      message.read_by[call.me.id] ??= body.read_at_on_device;
      return new Reply(204);
    },
    'PUT /notifications/register': (call) => {
      const body = objectBody(call);
      requiredText(body, 'device_token');
      if (body.platform !== 'android' && body.platform !== 'ios')
        throw invalid('"platform" must be "android" or "ios"');
      return new Reply(204);
    },
    'PUT /notifications/deregister': (call) => {
      requiredText(objectBody(call), 'device_token');
      return new Reply(204);
    },
  },
};
