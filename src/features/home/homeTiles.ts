import { flag, list, record, type ValueOf } from '../../api/readers'
import { moduleListEntry } from '../../reducers/companyReducer'
import { getModuleData, type ModuleData } from './getModuleData'

export const knownModules = record({
  modules: list(moduleListEntry),
  /** The user clocks in with at least one team, or is still clocked in. */
  hasTeam: flag,
})
export type KnownModules = ValueOf<typeof knownModules>

export interface ModuleTile extends ModuleData {
  config_name: string
  title: string
}

/**
 * The tiles of the home grid: the user's favourites in the user's order, then the other modules in the company's. Whoever
 * belongs to no team sees the time tracker only as a favourite.
 */
export function homeTiles({ modules, hasTeam }: KnownModules, favourites: string[]): ModuleTile[] {
  const active = modules.filter((module) => module.active)
  const chosen = favourites.flatMap((key) => active.find(({ config_name }) => config_name === key) ?? [])
  const others = active.filter(
    ({ config_name }) => !favourites.includes(config_name) && (config_name !== 'timetracker' || hasTeam),
  )
  return [...chosen, ...others].flatMap(({ config_name, display_name }) => {
    const module = getModuleData(config_name)
    return module ? { config_name, title: config_name === 'ewa' ? 'EWA' : display_name, ...module } : []
  })
}
