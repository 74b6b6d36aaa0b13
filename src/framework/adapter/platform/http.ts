import { timeLimit } from './timeLimit';

export interface HttpRequest {
  method: 'GET' | 'POST';
  url: string;
  headers?: Record<string, string>;
  body?: string;
}

export interface HttpReply {
  status: number;
  text: string;
}

/** Whoever is this slow won't answer any more; a browser itself would wait for minutes. */
const ANSWER_MS = 20_000;

export const http = {
  /** Answers with any status; it fails only when the other side wasn't reached. */
  async send({ url, ...init }: HttpRequest): Promise<HttpReply> {
    const response = await fetch(url, { ...init, signal: timeLimit(ANSWER_MS) });
    return { status: response.status, text: await response.text() };
  },
};
