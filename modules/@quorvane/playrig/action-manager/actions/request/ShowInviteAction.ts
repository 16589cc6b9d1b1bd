import { Action, type ActionOptions } from '../../Action';

interface Inviter<Request> {
  showInvite(request: Request): Promise<unknown>;
}

export interface ShowInviteActionOptions<Request> extends ActionOptions {
  socialService: { getCurrentAdapter(): Inviter<Request> | null | undefined };
  socialRequest: Request;
}

/** Lets the player invite friends. Does nothing without a social platform. */
export class ShowInviteAction<Request = unknown> extends Action {
  private readonly socialService: ShowInviteActionOptions<Request>['socialService'];
  private readonly socialRequest: Request;

  constructor({ caller, socialService, socialRequest }: ShowInviteActionOptions<Request>) {
    super({ caller });
    this.socialService = socialService;
    this.socialRequest = socialRequest;
  }

  override async run(): Promise<unknown> {
    return this.socialService.getCurrentAdapter()?.showInvite(this.socialRequest);
  }
}
