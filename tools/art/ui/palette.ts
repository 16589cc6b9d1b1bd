/** Five shades of one paint, from the light on top to the line around it. */
export interface Tone {
  light: string;
  base: string;
  deep: string;
  lip: string;
  line: string;
}

/** The shared colours of the interface. */
export const tones = {
  green: { light: '#b9ec5c', base: '#7fce34', deep: '#5cb022', lip: '#3d8416', line: '#28590d' },
  blue: { light: '#8fe0ff', base: '#43b5f0', deep: '#2596d8', lip: '#186ca6', line: '#0e466f' },
  red: { light: '#ffab94', base: '#f4655a', deep: '#da4343', lip: '#a52b32', line: '#701a22' },
  yellow: { light: '#ffee8a', base: '#ffcb35', deep: '#f7a81d', lip: '#c67a0c', line: '#85490a' },
  orange: { light: '#ffcd80', base: '#ff9d3c', deep: '#f07e22', lip: '#b95712', line: '#7b360b' },
  purple: { light: '#dcb3ff', base: '#a973ea', deep: '#8c52d2', lip: '#64349f', line: '#43206f' },
  pink: { light: '#ffc6d8', base: '#fb85a9', deep: '#e7618b', lip: '#b33f66', line: '#7a2543' },
  teal: { light: '#a6f3dd', base: '#4fd0b2', deep: '#2fb194', lip: '#1d806b', line: '#105546' },
  cream: { light: '#fffdf3', base: '#fff0cf', deep: '#fbe0ad', lip: '#dcb173', line: '#9b6a37' },
  /** Washed-out, but still warm: mostly for disabled buttons, and for what isn't reached yet. */
  clay: { light: '#eee3d2', base: '#d6c6b0', deep: '#c3b198', lip: '#9d8a72', line: '#71604c' },
  wood: { light: '#f0bb78', base: '#d8924c', deep: '#bd7334', lip: '#8c4d20', line: '#572c12' },
} satisfies Record<string, Tone>;

export type ToneName = keyof typeof tones;

export const colours = {
  /** Lines in and around signs, flags and the pointing hand. */
  ink: '#5a3015',
  /** Dark lines, and the shadow of panels and marks. */
  bark: '#4a2410',
  paper: '#fff5dd',
  paperShade: '#f8e3b8',
  /** The ground in which the cells of the board lie. `hollowDeep` is its shaded upper end. */
  hollow: '#66412c',
  hollowDeep: '#5a3826',
  /** The shadow of things in a room or on the board. */
  shadow: '#4a2036',
};
