/**
 * Scores requests in bytes per millisecond for the analytics events. A caller takes start() with
 * the request text and then calls end() or fail() on the handle it gets back, which completes the
 * very record that the kept list holds. getStats() reads this state, which all callers in the app
 * share.
 */
interface Request {
  sentBytes: number;
  receivedBytes: number;
  start: number;
  end?: number;
}

const maxKeptRequests = 100;
/**
 * Counts two bytes for each UTF-16 unit, so 'abc' gives 6 whatever its size on the wire.
 */
const bytesOf = (text: string) => text.length * 2;

// A request can end within the clock's resolution; a duration of 0 would make every average infinite.
const speedScore = ({ sentBytes, receivedBytes, start, end = start }: Request) =>
  (sentBytes + receivedBytes) / Math.max(end - start, 1);

const lastRequests: Request[] = [];
let lastCompletedRequest: Request | undefined;
let startedRequests = 0;
let averageScore: number | undefined;

/** How fast the services have answered since the app started. */
export const requestStatistics = {
  start(requestText: string) {
    const request: Request = { sentBytes: bytesOf(requestText), receivedBytes: 0, start: Date.now() };
    lastRequests.push(request);
    // The 101st start drops the oldest record even while it runs; its handle still works and can
    // set the last completed request.
    if (lastRequests.length > maxKeptRequests) lastRequests.shift();
    startedRequests += 1;
    return {
      end(responseText: string) {
        request.receivedBytes = bytesOf(responseText);
        request.end = Date.now();
        lastCompletedRequest = request;
        const score = speedScore(request);
        averageScore =
          averageScore === undefined
            ? score
            : ((startedRequests - 1) * averageScore + score) / startedRequests;
      },
      fail() {
        // With an end but no received bytes, a failed request still enters the mean over the kept
        // ones.
        request.end = Date.now();
      },
    };
  },

  /** The properties that every analytics event carries. */
  getStats() {
    // Running requests are left out: without an end they would be scored as if they had taken 1
    // ms.
    const scores = lastRequests.filter(({ end }) => end !== undefined).map(speedScore);
    return {
      network_speed_score_for_last_request: lastCompletedRequest && speedScore(lastCompletedRequest),
      average_network_speed_score_since_app_start: averageScore,
      average_network_speed_score_for_last_50_requests: scores.length
        ? scores.reduce((sum, score) => sum + score, 0) / scores.length
        : undefined,
    };
  },
};
