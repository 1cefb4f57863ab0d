import { Reply, type Service } from '../http';

/** Whether the services can be reached at all: asked often, and without the app's headers. */
export const health: Service = {
  prefix: '/healthz',
  open: { 'HEAD ': () => new Reply(200) },
};
