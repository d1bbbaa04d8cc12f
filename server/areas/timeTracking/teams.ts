import type { Person } from '../../people'
import { refuse, text } from '../../routes'

export interface Project {
  id: number
  name: string
}

export interface Team {
  id: number
  name: string
  /** Its people are clocked into shifts, not into the team. */
  isRostered?: boolean
  /** Around which position they must be, and within how many kilometres. */
  office?: { latitude: number; longitude: number; distance: number }
  /** In which addresses of the office's network they must be. */
  networks?: string[]
  /** What the QR code at the entrance says. */
  code?: string
  /** What must be entered at clock-out, and for a session that somebody logs. */
  needs?: { description?: boolean; loggedDescription?: boolean; place?: boolean }
  /** Whose work after the end of a shift counts as overtime, perhaps only after some minutes. */
  overtime?: { buffer?: number }
  projects: Project[]
  /** The real server writes the numbers of some records as text. */
  isInText?: boolean
}

const PROJECTS = {
  campaign: { id: 11, name: 'Festive campaign' },
  catalogue: { id: 12, name: 'catalogue 2027' },
  roadShow: { id: 13, name: 'Road show' },
  recipes: { id: 14, name: 'New recipes' },
}

const OFFICE = { latitude: 3.1, longitude: 101.64 }

/** One for each rule, by the code of their company. */
const TEAMS: Record<string, Team[]> = {
  CEF: [
    { id: 1, name: 'Marketing', projects: [PROJECTS.roadShow, PROJECTS.campaign, PROJECTS.catalogue] },
    { id: 2, name: 'Head office', office: { ...OFFICE, distance: 1 }, projects: [PROJECTS.catalogue], isInText: true },
    { id: 3, name: 'Finance floor', networks: ['10.0.0.7', '10.0.0.8'], projects: [] },
    {
      id: 4,
      name: 'Test kitchen',
      office: { ...OFFICE, distance: 0.5 },
      networks: ['10.0.0.7'],
      projects: [PROJECTS.recipes],
      isInText: true,
    },
    { id: 5, name: 'Warehouse gate', code: 'CEF-GATE-5', projects: [] },
    { id: 6, name: 'Cold store', code: 'CEF-COLD-6', office: { ...OFFICE, distance: 1 }, projects: [], isInText: true },
    {
      id: 7,
      name: 'Client visits',
      needs: { description: true, loggedDescription: true, place: true },
      projects: [PROJECTS.roadShow, PROJECTS.campaign],
    },
    { id: 11, name: 'Production line A', isRostered: true, overtime: { buffer: 15 }, projects: [], isInText: true },
    { id: 12, name: 'Packing', isRostered: true, overtime: {}, projects: [] },
    { id: 13, name: 'Canteen', isRostered: true, projects: [] },
  ],
  LBL: [
    { id: 21, name: 'Port office', projects: [] },
    { id: 22, name: 'Container yard', code: 'LBL-YARD-22', projects: [] },
  ],
}

export const everyTeam = Object.values(TEAMS).flat()

/** Managing directors don't clock in. */
export const teamsOf = ({ manager, employer }: Person): Team[] => (manager ? (TEAMS[employer.code] ?? []) : [])

/** A team that somebody may clock into, or log a session for. */
export function findTeam(person: Person, id: unknown): Team {
  const team = teamsOf(person).find((one) => !one.isRostered && String(one.id) === text(id))
  if (!team) throw refuse('Please choose one of your teams.')
  return team
}

/** The project that a session is for; 0 stands for none. */
export function findProject({ name, projects }: Team, id: unknown): Project | undefined {
  const project = projects.find((one) => one.id === Number(id))
  if (!project && Number(id)) throw refuse(`This project does not belong to ${name}.`)
  return project
}

/** Writes the numbers of a record as text. */
export const inText = (record: object): object =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => [key, typeof value === 'number' ? String(value) : value]),
  )

export function teamRecord({ id, name, isRostered, office, networks, code, needs, overtime, isInText }: Team): object {
  const record = {
    id,
    name,
    team_type: isRostered ? 2 : 1,
    qr_code_enable: code ? 1 : 0,
    latitude: office?.latitude ?? null,
    longitude: office?.longitude ?? null,
    distance: office?.distance ?? null,
    ip: networks ?? [],
    required_description: needs?.description ? 1 : 0,
    manual_required_description: needs?.loggedDescription ? 1 : 0,
    is_track_ot_clock_out: overtime ? 1 : 0,
    is_enable_clock_out_buffer_time: overtime?.buffer ? 1 : 0,
    clock_out_buffer_time: overtime?.buffer ?? 0,
  }
  return isInText ? inText(record) : record
}
