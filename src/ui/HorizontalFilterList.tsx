import { useRef, useState } from 'react'
import { type LayoutRectangle, ScrollView, StyleSheet, View } from 'react-native'

import { catchSecondTap } from '../platform/taps'
import { AppText } from './AppText'
import { colors } from './colors'
import { HorizontalScrollView } from './HorizontalScrollView'
import { Icons } from './Icons'
import type { Option } from './OptionSheet'
import { Touchable } from './Touchable'

interface Props<Value> {
  options: Option<Value>[]
  selected: Value
  onSelect: (value: Value) => void
}

/** A band of pills above a list, one of them selected. An arrow at its end says that there are more, and leads there. */
export function HorizontalFilterList<Value>({ options, selected, onSelect }: Props<Value>) {
  const scroll = useRef<ScrollView>(null)
  const widths = useRef({ band: 0, pills: 0 })
  const offset = useRef(0)
  const places = useRef(new Map<Value, LayoutRectangle>())
  const [hasMore, setHasMore] = useState(false)

  const lastOffset = () => Math.max(0, widths.current.pills - widths.current.band)

  const hidesMore = (offset: number) => offset < lastOffset() - 8

  /** Where a pill stands in the middle of the band, as far as there are pills beside it. */
  function offsetOf(value: Value): number {
    const { x, width } = places.current.get(value) ?? { x: 0, width: 0 }
    return Math.min(Math.max(0, x + (width - widths.current.band) / 2), lastOffset())
  }

  const reveal = (value: Value, animated: boolean) => scroll.current?.scrollTo({ x: offsetOf(value), animated })

  function follow(scrolledTo: number) {
    offset.current = scrolledTo
    setHasMore(hidesMore(scrolledTo))
  }

  /** What was cut off at the end then begins the band. */
  const showMore = () => scroll.current?.scrollTo({ x: offset.current + widths.current.band - 2 * ARROW })

  function measure(change: Partial<typeof widths.current>) {
    Object.assign(widths.current, change)
    if (!widths.current.band || !widths.current.pills) return
    setHasMore(hidesMore(offsetOf(selected)))
    reveal(selected, false)
  }

  return (
    <View style={styles.band}>
      <HorizontalScrollView
        role="tablist"
        ref={scroll}
        onLayout={({ nativeEvent }) => measure({ band: nativeEvent.layout.width })}
        onContentSizeChange={(pills) => measure({ pills })}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        contentContainerStyle={styles.pills}
      >
        {options.map(({ label, value }) => {
          const isSelected = value === selected
          return (
            <Touchable
              key={label}
              role="tab"
              aria-selected={isSelected}
              onLayout={({ nativeEvent: { layout } }) => {
                // While another scene covers this one, a browser measures nothing.
                if (layout.width > 0) places.current.set(value, layout)
              }}
              onPress={() => {
                reveal(value, true)
                onSelect(value)
                // Another pill may come there.
                catchSecondTap()
              }}
              style={styles.touchArea}
            >
              <AppText textStyle={[styles.pill, isSelected && styles.selected]}>{label}</AppText>
            </Touchable>
          )
        })}
      </HorizontalScrollView>
      {hasMore ? (
        // Keys and screen readers reach the pills below it by themselves.
        <Touchable aria-hidden tabIndex={-1} onPress={showMore} style={styles.more}>
          <View style={styles.arrow}>
            <Icons name="arrow-right" size={12} color={colors.velmoraTagFontGrey} />
          </View>
        </Touchable>
      ) : null}
    </View>
  )
}

/** The width of what the arrow covers and takes the taps of. */
const ARROW = 44

const styles = StyleSheet.create({
  band: { overflow: 'hidden', backgroundColor: colors.velmoraLighterGrey },
  pills: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 8 },
  touchArea: { minHeight: 50, justifyContent: 'center', paddingHorizontal: 4 },
  pill: {
    minWidth: 44,
    lineHeight: 34,
    paddingHorizontal: 14,
    borderRadius: 17,
    overflow: 'hidden',
    fontSize: 14,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.velmoraTextGrey,
  },
  selected: { color: colors.velmoraWhite, backgroundColor: colors.velmoraFontBlue },
  more: { position: 'absolute', top: 0, bottom: 0, right: 0, width: ARROW, alignItems: 'flex-end' },
  // The pills fade out below it.
  arrow: {
    flex: 1,
    width: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.velmoraLighterGrey,
    boxShadow: `-6px 0 10px 6px ${colors.velmoraLighterGrey}`,
  },
})
