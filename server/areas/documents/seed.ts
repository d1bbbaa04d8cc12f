/*
 * Builds the library that the server starts with. The constants describe a tree of shelves with
 * rows of documents; createDocuments walks it from the top and flattens it into two lists, in
 * which folders point to their parent and documents to their folder. Each call makes new folders,
 * documents and signature maps, so two libraries share none of them.
 */
import { today } from '../../clock'
import { nextId } from '../../nextId'
import type { Person } from '../../people'
import type { CompanyDocument, Folder, Library } from './library'

/**
 * The third part is copied onto the document as it stands, except isSigned, which is only an
 * instruction to the seed.
 */
type Row = [
  name: string,
  file: string,
  more?: Partial<CompanyDocument> & {
    /** By everybody, on the first day at work. */
    isSigned?: boolean
  },
]

/**
 * A shelf is active and not custom unless it says otherwise. Inner shelves do not inherit these
 * settings or the employer.
 */
interface Shelf {
  name: string
  isActive?: boolean
  isCustom?: boolean
  employer?: string
  rows: Row[]
  shelves?: Shelf[]
}

const FOODS = 'CEF'

const MACHINES = [
  'Dough mixer',
  'Sheeter',
  'Cutter',
  'Filling line',
  'Oven 1',
  'Oven 2',
  'Cooling tunnel',
  'Metal detector',
  'Packing line',
  'Labeller',
  'Palletiser',
  'Steam boiler',
  'Forklift',
]
const TASKS = ['start and stop', 'cleaning', 'change of product', 'maintenance', 'emergencies']

/** Enough for three pages. The one to be signed lies on the second. */
const INSTRUCTIONS = MACHINES.flatMap((machine) =>
  TASKS.map((task): Row => {
    // A run of other characters becomes one hyphen: "Oven 1: cleaning" gives
    // "Oven-1-cleaning.pdf". The metal detector is the eighth machine and emergencies the fifth
    // task, so the one to be signed is number 7 * 5 + 5 = 40, on the second page of 30.
    const name = `${machine}: ${task}`
    return [name, `${name.replace(/\W+/g, '-')}.pdf`, { needsSignature: name === 'Metal detector: emergencies' }]
  }),
)

/** The application's inbox speaks of the first document. */
const SHELVES: Shelf[] = [
  {
    name: 'Compliance Sign-Off Documents',
    rows: [
      ['Travel Policy', 'travel-policy.pdf', { needsSignature: true }],
      ['Code of Conduct', 'code-of-conduct.pdf', { needsSignature: true, isSigned: true }],
      ['Welcome Pack', 'welcome-pack.pdf', { needsSignature: true, isForNewHires: true }],
      ['Staying Safe', 'staying-safe.html', { address: '/pages/orientation/safety', needsSignature: true }],
    ],
  },
  {
    name: 'Guides and Forms',
    rows: [
      ['Medical Card Guide', 'medical-card.pdf'],
      // Opens with the password "cempaka".
      ['Salary Scales', 'salary-scales.pdf', { address: '/pages/files/salary-scales.pdf' }],
      ['Evacuation Plan', 'evacuation-plan.png', { address: '/pages/pictures/evacuation-plan.png' }],
      ['Plant Tour', 'plant-tour.mp4', { address: '/pages/files/plant-tour.mp4' }],
      ['Office Lease', 'SCAN.PDF'],
      ['Office Move', 'plan.document.pdf'],
      ['Board Minutes', 'board-minutes.pdf', { staysOnline: true }],
      ['Bonus Plan', 'bonus-plan.pdf', { isHidden: true }],
    ],
  },
  { name: 'Work Instructions', employer: FOODS, rows: INSTRUCTIONS },
  { name: 'Archive', isActive: false, rows: [['Travel Policy 2015', 'travel-policy-2015.pdf']] },
  {
    name: 'Plant Handbook',
    isCustom: true,
    employer: FOODS,
    rows: [
      ['Hygiene Rules', 'hygiene-rules.pdf'],
      ['Floor Plan', 'floor-plan.png', { address: '/pages/pictures/evacuation-plan.png' }],
    ],
    shelves: [
      {
        name: 'Shifts',
        isCustom: true,
        rows: [['Shift Allowances', 'shift-allowances.pdf']],
        shelves: [{ name: 'Night Shift', isCustom: true, rows: [['Transport at Night', 'transport-at-night.pdf']] }],
      },
      { name: 'Permits', rows: [['Boiler Permit', 'boiler-permit.pdf', { needsSignature: true }]] },
      { name: 'Audits', isCustom: true, rows: [] },
    ],
  },
]

/**
 * Whoever joins after today has not signed yet. The map is new on each call, so signing one
 * document leaves the others alone.
 */
const signaturesOf = (people: Person[]) =>
  new Map(people.filter(({ joined }) => joined <= today()).map((person) => [person, `${person.joined} 10:15:00`]))

export function createDocuments(people: Person[]): Library {
  const library: Library = { folders: [], documents: [] }

  function add({ name, isActive = true, isCustom = false, employer, rows, shelves = [] }: Shelf, parent?: Folder) {
    // Folders are numbered as they are added, and the tests ask for 1, 2, 3 and 5 by number. A
    // shelf put in before these would shift them.
    const folder = { id: nextId(library.folders), name, isActive, isCustom, employer, parent }
    library.folders.push(folder)
    // The default covers rows of only two parts. isSigned is taken out here so that it does not
    // end up on the document.
    for (const [title, file, { isSigned, ...more } = {}] of rows) {
      const signatures = signaturesOf(isSigned ? people : [])
      library.documents.push({ id: nextId(library.documents), folder, name: title, file, signatures, ...more })
    }
    // Depth first: the folder is in the list before its children, and they get the object itself
    // as parent, which contentsOf compares by identity.
    shelves.forEach((shelf) => add(shelf, folder))
  }

  // The arrow keeps forEach from passing the index as the parent.
  SHELVES.forEach((shelf) => add(shelf))
  return library
}
