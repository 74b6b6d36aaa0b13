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

export const http = {
  /** Answers with any status; it fails only when the other side wasn't reached. */
  async send({ url, ...init }: HttpRequest): Promise<HttpReply> {
    const response = await fetch(url, init);
    return { status: response.status, text: await response.text() };
  },
};
