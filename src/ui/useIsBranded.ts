import { useAppSelector } from '../reducers/store'

/** Whether the signed-in user's company has its own branding; `useBranding` says what it looks like. */
export const useIsBranded = (): boolean => useAppSelector((state) => Boolean(state.authReducer.use_custom_design))
