/** Knows which message to show and where. When to show it is up to the `produce` of those who derive from it. */
export class BasePopUpMessageProducer {
  constructor(
    /** Key of the text. */
    protected readonly _message: string,
    /** Where the message is shown. */
    protected readonly _type: string,
  ) {}
}
