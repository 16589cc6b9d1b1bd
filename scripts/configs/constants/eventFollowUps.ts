/** Actions of the events that only other tables ask for. */
export const eventFollowUps = {
  SHOW_HALLOWEEN_INFO: 'event:showHalloweenInfo',
  SHOW_NEW_YEAR_INFO: 'event:showNewYearInfo',
  SHOW_EASTER_INFO: 'event:showEasterInfo',
  SHOW_EASTER_PROGRESS: 'event:showEasterProgress',
  SHOW_SWIM_DAY_INFO: 'event:showSwimDayInfo',
  SHOW_MAKEOVER_INFO: 'event:showMakeoverInfo',
  SHOW_MAKEOVER_RUDUR_INFO: 'event:showMakeoverRudurInfo',
  ENTER_CHAMPIONSHIP: 'event:enterChampionship',
  OPEN_GARDEN_PARTY: 'event:openGardenParty',
  OPEN_OFFICE_PARTY_NEW: 'event:openOfficePartyNew',
  SKIP_ANNOUNCEMENT: 'event:skipAnnouncement',
  ASK_BEFORE_END: 'event:askBeforeEnd',
  REJECT_EXTENSION: 'event:rejectExtension',
  SHOW_WELCOME_BACK: 'event:showWelcomeBack',
  SHOW_NEW_YEAR_PASS_END_WINDOW: 'event:showNewYearPassEndWindow',
} as const;

declare module '@quorvane/playrig' {
  interface ActionIds {
    eventFollowUps: (typeof eventFollowUps)[keyof typeof eventFollowUps];
  }
}
