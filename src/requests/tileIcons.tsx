/*
 * Line drawings for tiles, each made of dark or pale strokes with an orange accent. They all go
 * through `Drawing`, which sets the size, stroke width and round line ends once, so an icon
 * supplies only shapes and stroke colours.
 */
import type { ReactNode } from 'react'
import Svg, { Circle, G, Path } from 'react-native-svg'

const DARK = '#333'
const LINES = '#d0d2d3'

/**
 * Shapes use a 48-unit grid shown at 40, so a stroke of 2.5 comes out about 2.1 wide. Without
 * `fill="none"` the open paths would be filled black. Screen readers skip the drawing.
 */
const Drawing = ({ children }: { children: ReactNode }) => (
  <Svg width={40} height={40} viewBox="0 0 48 48" fill="none" strokeWidth={2.5} strokeLinecap="round" aria-hidden>
    {children}
  </Svg>
)

export const MyRequestsTileIcon = () => (
  <Drawing>
    <Path d="M29 5H12a3 3 0 0 0-3 3v32a3 3 0 0 0 3 3h24a3 3 0 0 0 3-3V15L29 5Zm0 0v10h10" stroke={DARK} />
    <Path d="M16 16h6M16 25h16M16 34h16" stroke="#ff9d00" />
  </Drawing>
)

export const TeamIcon = () => (
  <Drawing>
    <G stroke="#f5861f">
      <Circle cx={34} cy={18} r={5} />
      <Path d="M35 29c5.5 0 9 3.5 9 9" />
    </G>
    <G stroke={DARK}>
      <Circle cx={18} cy={15} r={7} />
      <Path d="M4 41c0-9 5.5-14 14-14s14 5 14 14" />
    </G>
  </Drawing>
)

/**
 * The page outline stops short at the lower right to leave room for the circle. The slash runs
 * through its centre, 36,34, and ends just inside its radius of 8.
 */
export const WithdrawnTileIcon = () => (
  <Drawing>
    <Path d="M39 18V8a3 3 0 0 0-3-3H12a3 3 0 0 0-3 3v32a3 3 0 0 0 3 3h14" stroke={DARK} />
    <Path d="M16 15h16M16 23h11M16 31h8" stroke={LINES} />
    <Circle cx={36} cy={34} r={8} stroke="#f5861f" />
    <Path d="m30.5 28.5 11 11" stroke="#f5861f" />
  </Drawing>
)

/**
 * The right edge is left open between 15 and 35, where the pencil crosses it.
 */
export const DraftsTileIcon = () => (
  <Drawing>
    <Path d="M39 15V8a3 3 0 0 0-3-3H12a3 3 0 0 0-3 3v32a3 3 0 0 0 3 3h24a3 3 0 0 0 3-3v-5" stroke={DARK} />
    <Path d="M16 15h16M16 24h10M16 33h6" stroke={LINES} />
    <Path d="m28 33 1.5-5L42 16l3.5 3.5L33 31.5 28 33Z" stroke="#f6921e" strokeLinejoin="round" />
  </Drawing>
)

export const OnBehalfTileIcon = () => (
  <Drawing>
    <Circle cx={21} cy={14} r={8} stroke={DARK} />
    <Path d="M5 42c0-9 6.5-14 16-14 3.5 0 6.5.7 9 2" stroke={DARK} />
    <Path d="m30 38 4.5 4.5L44 33" stroke="#f5861f" strokeLinejoin="round" />
  </Drawing>
)

/**
 * The folder's outline ends at 18,41 and leaves its lower right corner to the two figures.
 */
export const TeamBalanceTileIcon = () => (
  <Drawing>
    <Path d="M43 24V15a3 3 0 0 0-3-3H23l-4-5H8a3 3 0 0 0-3 3v28a3 3 0 0 0 3 3h10" stroke={DARK} />
    <G stroke="#f5861f">
      <Circle cx={28} cy={26} r={4.5} />
      <Path d="M20 42c0-5.5 3-8 8-8s8 2.5 8 8" />
      <Circle cx={39} cy={29} r={3} />
      <Path d="M40 35.5c3 0 5 2 5 6" />
    </G>
  </Drawing>
)

export const CalendarTileIcon = () => (
  <Drawing>
    <Path
      d="M9 9h30a3 3 0 0 1 3 3v27a3 3 0 0 1-3 3H9a3 3 0 0 1-3-3V12a3 3 0 0 1 3-3ZM6 19h36M16 5v8M32 5v8"
      stroke={DARK}
    />
    <Path d="M27 27h8v8h-8Z" stroke="#f5861f" strokeLinejoin="round" />
  </Drawing>
)
