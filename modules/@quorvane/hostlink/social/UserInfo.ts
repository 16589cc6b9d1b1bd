export type Sex = 'male' | 'female' | 'none';

export interface UserInfoData {
  id?: string;
  name?: string;
  /** Address of the picture. */
  photo?: string;
  sex?: Sex;
  internalId?: string;
}

/** A player's profile on a social network. */
export class UserInfo {
  static readonly SEX_MALE = 'male';
  static readonly SEX_FEMALE = 'female';
  static readonly SEX_NONE = 'none';

  readonly id?: string;
  readonly name?: string;
  readonly photo?: string;
  readonly sex: Sex;
  #internalId?: string;

  constructor(data?: UserInfoData | null) {
    this.id = data?.id;
    this.name = data?.name;
    this.photo = data?.photo;
    this.sex = data?.sex ?? UserInfo.SEX_NONE;
    this.#internalId = data?.internalId;
  }

  /** The game's own id of the player, once it is known. */
  get internalId(): string | undefined {
    return this.#internalId;
  }

  setInternalId(id: string): void {
    this.#internalId = id;
  }
}
