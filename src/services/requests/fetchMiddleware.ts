import { connectivityMonitor } from './connectivityMonitor';

type Request = (url: string, options?: RequestInit) => Promise<Response>;

const longRequestTimeout = 10_000;

/** Tells the monitor of requests that fail or take long; one that does both is told twice. */
export const withNetworkPerformanceMonitoring =
  (request: Request): Request =>
  async (url, options) => {
    const reportBad = () => connectivityMonitor.registerRequestPerformance(false);
    const timer = setTimeout(reportBad, longRequestTimeout);
    try {
      return await request(url, options);
    } catch (error) {
      reportBad();
      throw error;
    } finally {
      clearTimeout(timer);
    }
  };

/** The platform's own request, under the eyes of the connectivity monitor. */
export const fetchMiddleware = withNetworkPerformanceMonitoring((url, options) => fetch(url, options));
