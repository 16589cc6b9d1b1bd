/** Ids of event actions that are named only by event pages and tables of actions. */
export const eventFollowUps = {
  SHOW_HALLOWEEN_INFO: 'event:showHalloweenInfo',
  SHOW_NEW_YEAR_INFO: 'event:showNewYearInfo',
  SHOW_NEW_YEAR_FAIL_WINDOW: 'event:showNewYearFailWindow',
  SHOW_EASTER_INFO: 'event:showEasterInfo',
  SHOW_EASTER_PROGRESS: 'event:showEasterProgress',
  SHOW_EASTER_OFFER_1: 'event:showEasterOffer1',
  SHOW_EASTER_OFFER_2: 'event:showEasterOffer2',
  SHOW_EASTER_OFFER_3: 'event:showEasterOffer3',
  SHOW_SWIM_DAY_INFO: 'event:showSwimDayInfo',
  SHOW_SWIM_DAY_NEW_LEVEL: 'event:showSwimDayNewLevel',
  SHOW_MAKEOVER_INFO: 'event:showMakeoverInfo',
  SHOW_MAKEOVER_1_FAIL_WINDOW: 'event:showMakeover1FailWindow',
  SHOW_MAKEOVER_2_FAIL_WINDOW: 'event:showMakeover2FailWindow',
  SHOW_MAKEOVER_RUDUR_INFO: 'event:showMakeoverRudurInfo',
  ENTER_CHAMPIONSHIP: 'event:enterChampionship',
  OPEN_GARDEN_PARTY: 'event:openGardenParty',
  SHOW_GARDEN_PARTY_LEVEL: 'event:showGardenPartyLevel',
  SHOW_GARDEN_PARTY_INFO: 'event:showGardenPartyInfo',
  SHOW_GARDEN_PARTY_FAIL_WINDOW: 'event:showGardenPartyFailWindow',
  OPEN_OFFICE_PARTY_NEW: 'event:openOfficePartyNew',
  SHOW_OFFICE_PARTY_NEW_LEVEL: 'event:showOfficePartyNewLevel',
  SHOW_OFFICE_PARTY_NEW_INFO: 'event:showOfficePartyNewInfo',
  SHOW_OFFICE_PARTY_NEW_FAIL_WINDOW: 'event:showOfficePartyNewFailWindow',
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
