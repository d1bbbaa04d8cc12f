import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { useIsOnTop } from '../platform/navigation'
import { HorizontalScrollView } from './HorizontalScrollView'
import { Palette } from './Theme'
import { Touchable } from './Touchable'
import { width } from './windowSize'

/** The page's own. */
const MARGIN = 20
const GAP = 8
const CARD = width - 2 * MARGIN
/** From one card to the next, of which a piece is to be seen. */
const STEP = CARD + GAP

interface Props {
  /** Milliseconds after which the next card comes by itself, and after the last one the first. */
  interval?: number
  children: ReactElement[]
}

/** Cards beside each other that are swiped through; a row of dots says which one shows. */
export function Carousel({ interval, children }: Props) {
  const scroll = useRef<ScrollView>(null)
  const [active, setActive] = useState(0)
  const isOnTop = useIsOnTop()
  const count = children.length
  const show = (index: number) => scroll.current?.scrollTo({ x: index * STEP })
  const showNext = useEffectEvent(() => show((active + 1) % count))

  // The user's own swipe gives the card its full time.
  useEffect(() => {
    if (!interval || count < 2 || !isOnTop) return
    const timer = setTimeout(showNext, interval)
    return () => clearTimeout(timer)
  }, [interval, count, isOnTop, active])

  return (
    <View>
      <HorizontalScrollView
        ref={scroll}
        snapToInterval={STEP}
        decelerationRate="fast"
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setActive(Math.round(nativeEvent.contentOffset.x / STEP))}
        contentContainerStyle={styles.cards}
      >
        {children.map((child, index) => (
          <View key={child.key ?? index} style={styles.card}>
            {child}
          </View>
        ))}
      </HorizontalScrollView>
      <View style={styles.dots}>
        {children.map((child, index) => (
          <Touchable
            key={child.key ?? index}
            role="button"
            aria-label={`${index + 1} / ${count}`}
            aria-current={index === active}
            onPress={() => show(index)}
            hitSlop={10}
            style={styles.dotArea}
          >
            <View style={[styles.dot, index === active && styles.activeDot]} />
          </Touchable>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cards: { gap: GAP, paddingHorizontal: MARGIN },
  card: { width: CARD },
  dots: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 4 },
  dotArea: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Palette.gray },
  activeDot: { backgroundColor: Palette.primary },
})
