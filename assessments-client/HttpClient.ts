import { parseJson } from '@/utils/parseJson';
import type { RequestArguments } from './request';

export interface HttpResponse {
  status: number;
  headers: Record<string, string>;
  /** Decoded where it is JSON. */
  data: unknown;
}

export type HttpClient = (request: RequestArguments['options'] & { url: string }) => Promise<HttpResponse>;

/** An answer that reports a failure is thrown, with the answer as its cause. */
export const sendWithFetch: HttpClient = async ({ url, data, query, ...options }) => {
  const answer = await fetch(url, { ...options, body: data as string | undefined });
  const text = await answer.text();
  const response = {
    status: answer.status,
    headers: Object.fromEntries(answer.headers.entries()),
    data: parseJson(text) ?? text,
  };
  if (!answer.ok) throw new Error(`The service answered ${answer.status}`, { cause: response });
  return response;
};
