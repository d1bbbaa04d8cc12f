const inFigures = (count: number) => String(Math.floor(count || 0)).padStart(2, '0')

/** "02h : 30m : 15s", with as many figures as the hours need. */
export const formatDuration = (seconds: number): string =>
  `${inFigures(seconds / 3600)}h : ${inFigures((seconds % 3600) / 60)}m : ${inFigures(seconds % 60)}s`
