/** Ends a handler; the server turns it into a failure reply. */
export class Refusal extends Error {
  readonly status: number;
  readonly code: number;

  constructor(status: number, msg: string, code: number) {
    super(msg);
    this.status = status;
    this.code = code;
  }
}

export function refuse(status: number, msg: string, code = status): never {
  throw new Refusal(status, msg, code);
}
