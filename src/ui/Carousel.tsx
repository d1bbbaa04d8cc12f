import { type ReactElement, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { Palette } from './Theme'
import { width } from './windowSize'

/** Leaves a piece of the neighbours to be seen. */
const ITEM = Math.round(width * 0.9)

/** Cards beside each other that are swiped through; a row of dots says which one shows. */
export function Carousel({ children }: { children: ReactElement[] }) {
  const [active, setActive] = useState(0)
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={ITEM}
        decelerationRate="fast"
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setActive(Math.round(nativeEvent.contentOffset.x / ITEM))}
        contentContainerStyle={styles.cards}
      >
        {children.map((child, index) => (
          <View key={child.key ?? index} style={styles.card}>
            {child}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {children.map((child, index) => (
          <View key={child.key ?? index} style={[styles.dot, index === active && styles.activeDot]} />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cards: { paddingHorizontal: (width - ITEM) / 2 },
  card: { width: ITEM },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 12 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Palette.gray },
  activeDot: { backgroundColor: Palette.primary },
})
