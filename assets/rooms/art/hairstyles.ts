/** The hairstyles that the wardrobes offer. Each is drawn like that of a character. */
export const doraviHair = {
  plainHair: { like: 'Doravi' },
  longHair: { like: 'Amber', colour: '#d8642c' },
  bobHair: { like: 'Annette', colour: '#9c3140' },
  bunHair: { like: 'Lotty', colour: '#e08a3c' },
} as const;

export const rudurHair = {
  plainHair: { like: 'Rudur' },
  curls: { like: 'Emily' },
  bandHair: { like: 'Kiana' },
  greatHair: { like: 'Amber', colour: '#7a4a34' },
} as const;
