/*
 * Combines the palette with text styles computed from a table of sizes and a table of weights.
 * `styles` builds one group per weight, keyed by size name, so a style is reached as
 * `Theme.typography.bold.h1`. It all runs once, when the module loads.
 */
import type { TextStyle } from 'react-native'

/** The newer colours: "T" marks lighter tints, "S" darker shades. */
export const Palette = {
  primary: '#FF9D00',
  secondary: '#459BE5',
  white: '#FFFFFF',
  text: '#505050',
  primary100T: '#FFEBCC',
  primary200T: '#FFCE80',
  primary300T: '#FFBA4D',
  primary400T: '#FFAD29',
  primary600S: '#E68D00',
  primary700S: '#CC7E00',
  primary800S: '#995E00',
  secondary100T: '#E6F7FD',
  secondary200T: '#A2CDF2',
  secondary300T: '#7DB9ED',
  secondary400T: '#58A5E8',
  secondary600S: '#377CB7',
  secondary700S: '#295D89',
  secondary800S: '#152E45',
  gray: '#D8D8D8',
  lighterGray: '#F5F5F5',
  lightGray: '#E1E1E1',
  mediumGray: '#A8A8A8',
  darkGray: '#777777',
  black: '#2B2B2B',
  green: '#4CAF50',
  cyan: '#00BCD4',
  red: '#E53935',
  yellow: '#FFCA28',
  purple: '#AB47BC',
  turquoise: '#26A69A',
} as const

const sizes = { h1: 32, h2: 24, h3: 20, h4: 16, p1: 14, p2: 12, label: 10 }
/**
 * Semibold and medium give the same weight, 500; they differ only in the sizes they are offered
 * for.
 */
const weights = { regular: '400', semibold: '500', medium: '500', bold: '700' } as const

/**
 * A factor of the font size: `p1` with 14 gets a line height of 19.6.
 */
const LINE_HEIGHT = 1.4

type Size = keyof typeof sizes
type Heading = 'h1' | 'h2' | 'h3' | 'h4'

/**
 * `Name` is inferred from the arguments, so asking a group for a size it wasn't built with is a
 * type error.
 */
function styles<Name extends Size>(weight: keyof typeof weights, ...names: Name[]): Record<Name, TextStyle> {
  const style = (name: Name): TextStyle => ({
    fontFamily: 'Roboto',
    fontStyle: 'normal',
    fontWeight: weights[weight],
    fontSize: sizes[name],
    lineHeight: sizes[name] * LINE_HEIGHT,
    includeFontPadding: false,
    textAlignVertical: 'center',
  })
  // `Object.fromEntries` forgets which keys it was given; the cast restores them.
  return Object.fromEntries(names.map((name) => [name, style(name)])) as Record<Name, TextStyle>
}

const headings: Heading[] = ['h1', 'h2', 'h3', 'h4']
/**
 * Without `as const` these would be plain strings, which `styles` doesn't accept.
 */
const body = ['p1', 'p2', 'label'] as const

/** Headings come in semibold, smaller texts in medium, all of them in regular and bold. */
const typography = {
  regular: styles('regular', ...headings, ...body),
  semibold: styles('semibold', ...headings),
  medium: styles('medium', ...body),
  bold: styles('bold', ...headings, ...body),
}

export const Theme = { colors: Palette, typography }
