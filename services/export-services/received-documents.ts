/** A document as a service has got it. */
export interface ReceivedDocument {
  readonly service: string;
  /** Under which the service knows it. */
  readonly id: string;
  readonly fields: Readonly<Record<string, unknown>>;
  readonly file?: { readonly name: string; readonly text: string } | undefined;
}

export type Receive = (document: ReceivedDocument) => void;

/** Fails unless a form has the expected fields in their order, with a PDF under the name of its file. */
export async function readForm(request: Request, order: readonly string[], fileField: string) {
  const form = await request.formData();
  const names = [...form.keys()];
  const expected = order.filter((name) => names.includes(name));
  const file = form.get(fileField);
  if (names.join() !== expected.join()) throw new RequestError(400, `Expected ${expected.join()}, got ${names.join()}`);
  if (!(file instanceof File) || file.type !== 'application/pdf') throw new RequestError(400, 'There is no PDF');
  const fields = Object.fromEntries([...form].filter(([name]) => name !== fileField)) as Record<string, string>;
  return { fields, file: { name: file.name, text: await file.text() } };
}

/** Refuses a request with what is wrong with it. */
export class RequestError extends Error {
  readonly status: number;

  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

/** Every credential is good but those with "wrong" in them. */
export function checkAuthorization(request: Request, expected: RegExp): void {
  const given = request.headers.get('authorization') ?? '';
  const [, credential = ''] = expected.exec(given) ?? [];
  const text = given.startsWith('Basic ') ? Buffer.from(credential, 'base64').toString() : credential;
  // Services like to repeat what they got.
  if (text === '' || text.includes('wrong')) throw new RequestError(401, `Invalid credentials: ${text}`);
}
