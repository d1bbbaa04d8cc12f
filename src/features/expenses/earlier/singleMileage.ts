/** Per kilometre, for every vehicle. */
export const RATE = 0.8

/** What a journey comes to: whole kilometres at one rate, there and perhaps back. */
export function singleMileage(distance: string, isReturn: boolean, ...extras: string[]) {
  const kilometres = Math.max(0, parseInt(distance, 10) || 0) * (isReturn ? 2 : 1)
  const subTotal = kilometres * RATE
  const total = extras.reduce((sum, amount) => sum + (Number(amount) || 0), subTotal)
  return { subTotal: subTotal.toFixed(2), total: total.toFixed(2) }
}
