interface Translator {
  t(key: string, params: object): string;
}

/** Title, message and button are text keys. */
export interface SocialRequestData {
  title: string | null;
  titleParams: object;
  message: string | null;
  messageParams: object;
  button: string | null;
  buttonParams: object;
  /** Address of the picture. */
  image: string | null;
}

/** A message to friends: texts in the player's language, and a picture. */
export class SocialRequest {
  private readonly i18n: Translator;
  private readonly data: SocialRequestData = {
    title: null,
    titleParams: {},
    message: null,
    messageParams: {},
    button: null,
    buttonParams: {},
    image: null,
  };

  constructor({ i18n }: { i18n: Translator }, data: Partial<SocialRequestData> = {}) {
    this.i18n = i18n;
    this.setData(data);
  }

  /** Replaces the given fields. An empty value leaves its field as it is. */
  setData(data: Partial<SocialRequestData>): void {
    const filled = Object.entries(data).filter(([field, value]) => value && Object.hasOwn(this.data, field));
    Object.assign(this.data, Object.fromEntries(filled));
  }

  getData(): SocialRequestData {
    return this.data;
  }

  get title(): string {
    return this.translate(this.data.title, this.titleParams);
  }
  get titleParams(): object {
    return this.data.titleParams;
  }
  get message(): string {
    return this.translate(this.data.message, this.messageParams);
  }
  get messageParams(): object {
    return this.data.messageParams;
  }
  get button(): string {
    return this.translate(this.data.button, this.buttonParams);
  }
  get buttonParams(): object {
    return this.data.buttonParams;
  }
  get image(): string | null {
    return this.data.image;
  }

  private translate(key: string | null, params: object): string {
    return key ? this.i18n.t(key, params) : '';
  }
}
