/** A few modules stand in large boxes, many in small ones; what doesn't fit into two rows waits behind "More". */
export function gridLayout(count: number, showAll = false) {
  const hasMore = !showAll && count > 8
  return {
    isLarge: count < 7,
    columns: count <= 4 ? 2 : count <= 6 ? 3 : 4,
    shown: hasMore ? 7 : count,
    hasMore,
  }
}
