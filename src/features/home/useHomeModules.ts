import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { companyActionExecute } from '../../actions/company'
import { timeTrackingActionExecute } from '../../actions/timeTracking'
import { asItCame, flag, list, record } from '../../api/readers'
import { as, isUnanswered } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { briefly } from '../../platform/briefly'
import { bugsnagNotify } from '../../platform/crashReports'
import { storage } from '../../platform/storage'
import { moduleListEntry } from '../../reducers/companyReducer'
import { usePerson } from '../../reducers/usePerson'
import { readFavourites, saveFavourites } from './favouriteModules'
import { homeTiles, type KnownModules, knownModules } from './homeTiles'

/** Milliseconds until the server is asked again for what it hasn't answered. */
const PAUSE = 10_000

const timesheetTeams = record({ teams: list(asItCame), is_clock_in: flag })

/** The company's modules: those of the last time at once, the present ones when the server has answered. */
export function useHomeModules() {
  const { call } = useCall()
  const person = usePerson()
  const isShown = useIsFocused()
  const [known, setKnown] = useState<KnownModules>()
  const [favourites, setFavourites] = useState<string[]>()
  const [failure, setFailure] = useState('')
  /** The last load has ended, and the server didn't answer all of it. */
  const [isIncomplete, setIsIncomplete] = useState(false)

  async function load() {
    setIsIncomplete(false)
    const last = knownModules(await storage.get('known_modules'))
    if (last.modules.length > 0) setKnown(last)

    const timesheetCall = call(timeTrackingActionExecute, 'get_timetrackingTimesheet', { queryString: '' }).then(
      as(timesheetTeams),
    )
    // The store keeps them for the profile tab.
    void timesheetCall.then(() => call(companyActionExecute, 'get_companyChecklistList'))
    const modulesCall = call(companyActionExecute, 'get_companyGetModuleList').then(as(list(moduleListEntry)))
    void Promise.all([timesheetCall, modulesCall]).then((replies) => setIsIncomplete(replies.some(isUnanswered)))
    const reply = await modulesCall
    if (!reply.ok) return setFailure(reply.message)
    setFailure('')
    // A reply without modules says nothing about those of before, nor about the favourites among them.
    if (reply.data.length === 0) return setKnown(last)
    // The side menu looks there.
    storage.update('known_modules', { modules: reply.data }).catch(bugsnagNotify)

    // Only the time tracker's tile depends on the timesheet. The others don't wait for a slow answer.
    if (!(await briefly(timesheetCall))) setKnown({ modules: reply.data, hasTeam: last.hasTeam })
    const timesheet = await timesheetCall

    // Until the server says otherwise, the user has a team if they had one the last time.
    const hasTeam = timesheet.ok ? timesheet.data.teams.length > 0 || timesheet.data.is_clock_in : last.hasTeam
    const modules = { modules: reply.data, hasTeam }
    setKnown(modules)
    await storage.save('known_modules', modules).catch(bugsnagNotify)
    await dropInactiveFavourites(reply.data)
  }

  /** A module that is switched off and on again comes back among the others. */
  async function dropInactiveFavourites(modules: KnownModules['modules']) {
    const keys = await readFavourites(person)
    const kept = keys.filter((key) => modules.some(({ config_name, active }) => active && config_name === key))
    // Also what an earlier release has kept under a name belongs to the person from now on.
    if (keys.length > 0) await saveFavourites(person, kept)
  }

  const readOwn = useEffectEvent(() => readFavourites(person))
  const start = useEffectEvent(load)
  useEffect(() => void start(), [])

  // Whoever is clocked in can't clock out without their tile.
  useEffect(() => {
    if (!isIncomplete) return
    const timer = setTimeout(() => void start(), PAUSE)
    return () => clearTimeout(timer)
  }, [isIncomplete])

  // The user may come back from choosing other favourites.
  useEffect(() => {
    if (isShown) void readOwn().then(setFavourites)
  }, [isShown])

  const isActive = (key: string) =>
    Boolean(known?.modules.some(({ config_name, active }) => active && config_name === key))
  return {
    /** Nothing while there is nothing to show yet. */
    tiles: known && favourites && homeTiles(known, favourites),
    favourites,
    hasNews: isActive('news'),
    hasStore: isActive('service'),
    /** Why the modules could not be loaded. */
    failure,
    reload: () => {
      setFailure('')
      void load()
    },
  }
}
