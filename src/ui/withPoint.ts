/**
 * An amount as it is typed, with a point before its cents: "1200.50". The keyboards of some regions have only a comma for
 * it. The one in "1,200" stands between thousands.
 */
export const withPoint = (typed: string): string => typed.replace(/,(?=\d{1,2}$)/, '.')
